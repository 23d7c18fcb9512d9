export { NotBuiltYetModal as DeletePassengerModal } from '../../../components/NotBuiltYet';
