export { ComparePricesModal } from './ComparePricesModal';
