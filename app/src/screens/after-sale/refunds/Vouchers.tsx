export { NotBuiltYet as Vouchers } from '../../../components/NotBuiltYet';
