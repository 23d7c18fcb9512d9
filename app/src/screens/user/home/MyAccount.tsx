export { NotBuiltYet as MyAccount } from '../../../components/NotBuiltYet';
