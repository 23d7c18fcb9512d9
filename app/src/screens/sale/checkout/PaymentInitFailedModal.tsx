export { NotBuiltYetModal as PaymentInitFailedModal } from '../../../components/NotBuiltYet';
