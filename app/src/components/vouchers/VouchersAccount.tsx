export { NotBuiltYet as VouchersAccount } from '../NotBuiltYet';
