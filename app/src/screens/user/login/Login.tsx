export { NotBuiltYet as Login } from '../../../components/NotBuiltYet';
