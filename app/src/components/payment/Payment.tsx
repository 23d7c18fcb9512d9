export { NotBuiltYet as Payment } from '../NotBuiltYet';
