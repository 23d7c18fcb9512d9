export { NotBuiltYetModal as DeleteAccountModal } from '../../../components/NotBuiltYet';
