export { NotBuiltYet as RefundResult } from '../NotBuiltYet';
