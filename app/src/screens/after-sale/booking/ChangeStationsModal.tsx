export { NotBuiltYetModal as ChangeStationsModal } from '../../../components/NotBuiltYet';
