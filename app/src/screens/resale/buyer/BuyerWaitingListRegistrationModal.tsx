export { NotBuiltYetModal as BuyerWaitingListRegistrationModal } from '../../../components/NotBuiltYet';
