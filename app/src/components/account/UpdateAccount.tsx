export { NotBuiltYet as UpdateAccount } from '../NotBuiltYet';
