export { NotBuiltYet as RefundFailure } from '../../../components/NotBuiltYet';
