export { NotBuiltYetModal as AddPassengersModal } from '../../../components/NotBuiltYet';
