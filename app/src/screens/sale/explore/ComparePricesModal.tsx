export { NotBuiltYetPage as ComparePricesModal } from '../../../components/NotBuiltYet';
