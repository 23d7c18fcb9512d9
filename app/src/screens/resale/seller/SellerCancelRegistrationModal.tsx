export { NotBuiltYetModal as SellerCancelRegistrationModal } from '../../../components/NotBuiltYet';
