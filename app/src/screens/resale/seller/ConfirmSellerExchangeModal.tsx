export { NotBuiltYetModal as ConfirmSellerExchangeModal } from '../../../components/NotBuiltYet';
