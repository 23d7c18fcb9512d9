export { NotBuiltYetModal as ConfirmUpdatePasswordModal } from '../../../components/NotBuiltYet';
