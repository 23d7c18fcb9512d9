export { NotBuiltYetModal as FlexInformationModal } from '../../../components/NotBuiltYet';
