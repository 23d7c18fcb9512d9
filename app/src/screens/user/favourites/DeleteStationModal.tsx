export { NotBuiltYetModal as DeleteStationModal } from '../../../components/NotBuiltYet';
