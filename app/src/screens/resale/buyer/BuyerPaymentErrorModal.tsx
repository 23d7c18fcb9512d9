export { NotBuiltYetModal as BuyerPaymentErrorModal } from '../../../components/NotBuiltYet';
