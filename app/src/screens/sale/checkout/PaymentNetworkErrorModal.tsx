export { NotBuiltYetModal as PaymentNetworkErrorModal } from '../../../components/NotBuiltYet';
