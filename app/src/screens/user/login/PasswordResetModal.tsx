export { NotBuiltYetModal as PasswordResetModal } from '../../../components/NotBuiltYet';
