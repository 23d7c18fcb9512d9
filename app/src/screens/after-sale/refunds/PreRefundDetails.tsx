export { NotBuiltYet as PreRefundDetails } from '../../../components/NotBuiltYet';
