export { NotBuiltYetModal as CancelAfterSale } from '../../../components/NotBuiltYet';
