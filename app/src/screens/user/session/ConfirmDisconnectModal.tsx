export { NotBuiltYetModal as ConfirmDisconnectModal } from '../../../components/NotBuiltYet';
