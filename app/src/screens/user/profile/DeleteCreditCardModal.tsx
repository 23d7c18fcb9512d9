export { NotBuiltYetModal as DeleteCreditCardModal } from '../../../components/NotBuiltYet';
