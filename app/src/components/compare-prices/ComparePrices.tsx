export { NotBuiltYet as ComparePrices } from '../NotBuiltYet';
