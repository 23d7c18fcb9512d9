export { NotBuiltYetModal as PaymentFetchCardBrandsFailedModal } from '../../../components/NotBuiltYet';
