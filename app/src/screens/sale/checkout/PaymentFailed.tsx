export { NotBuiltYetModal as PaymentFailed } from '../../../components/NotBuiltYet';
