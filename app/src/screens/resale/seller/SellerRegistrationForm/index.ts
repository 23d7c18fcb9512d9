export { SellerRegistrationForm } from './SellerRegistrationForm';
