export { NotBuiltYet as ResetPassword } from '../../../components/NotBuiltYet';
