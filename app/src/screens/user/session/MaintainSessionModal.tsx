export { NotBuiltYetModal as MaintainSessionModal } from '../../../components/NotBuiltYet';
