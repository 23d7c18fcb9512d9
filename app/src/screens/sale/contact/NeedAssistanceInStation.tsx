export { NotBuiltYetModal as NeedAssistanceInStation } from '../../../components/NotBuiltYet';
