export { NotBuiltYetModal as RefundByVoucherModal } from '../../../components/NotBuiltYet';
