export { NotBuiltYet as ResetPasswordForm } from '../NotBuiltYet';
