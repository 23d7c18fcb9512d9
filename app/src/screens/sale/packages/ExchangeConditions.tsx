export { NotBuiltYetModal as ExchangeConditions } from '../../../components/NotBuiltYet';
