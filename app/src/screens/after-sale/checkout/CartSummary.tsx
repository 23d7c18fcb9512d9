export { NotBuiltYet as CartSummary } from '../../../components/NotBuiltYet';
