export { NotBuiltYet as ForgottenBookingNumber } from '../../../components/NotBuiltYet';
