export { NotBuiltYetModal as FullServicesModal } from '../../../components/NotBuiltYet';
