export { NotBuiltYetModal as ConfirmStayOverrideModal } from '../../../components/NotBuiltYet';
