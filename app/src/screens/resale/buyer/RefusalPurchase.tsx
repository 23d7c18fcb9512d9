export { NotBuiltYetModal as RefusalPurchase } from '../../../components/NotBuiltYet';
