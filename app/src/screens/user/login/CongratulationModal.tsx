export { NotBuiltYetModal as CongratulationModal } from '../../../components/NotBuiltYet';
