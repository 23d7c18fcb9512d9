export { NotBuiltYetModal as FailedAddPassengerModal } from '../../../components/NotBuiltYet';
