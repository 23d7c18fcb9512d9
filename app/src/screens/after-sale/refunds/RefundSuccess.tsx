export { NotBuiltYet as RefundSuccess } from '../../../components/NotBuiltYet';
