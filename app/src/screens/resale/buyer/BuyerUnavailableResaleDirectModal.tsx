export { NotBuiltYetModal as BuyerUnavailableResaleDirectModal } from '../../../components/NotBuiltYet';
