export { NotBuiltYet as PreRefundDetails } from '../NotBuiltYet';
