export { NotBuiltYetModal as SellerRegistrationForm } from '../../../components/NotBuiltYet';
