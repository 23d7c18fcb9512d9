export { NotBuiltYetModal as PendingPayment } from '../../../components/NotBuiltYet';
