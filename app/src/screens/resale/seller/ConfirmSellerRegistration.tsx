export { NotBuiltYetModal as ConfirmSellerRegistration } from '../../../components/NotBuiltYet';
