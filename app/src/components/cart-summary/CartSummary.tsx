export { NotBuiltYet as CartSummary } from '../NotBuiltYet';
