export { NotBuiltYetModal as DeleteTripModal } from '../../../components/NotBuiltYet';
