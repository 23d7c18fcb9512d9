export { NotBuiltYet as AdditionalFeesRefundSuccess } from '../../../components/NotBuiltYet';
