export { NotBuiltYet as Payment } from '../../../components/NotBuiltYet';
