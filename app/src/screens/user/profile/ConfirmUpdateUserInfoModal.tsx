export { NotBuiltYetModal as ConfirmUpdateUserInfoModal } from '../../../components/NotBuiltYet';
