export { NotBuiltYetModal as SellerConfirmCancelRegistrationModal } from '../../../components/NotBuiltYet';
