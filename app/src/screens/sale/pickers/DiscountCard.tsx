export { NotBuiltYetModal as DiscountCard } from '../../../components/NotBuiltYet';
