export { NotBuiltYetModal as AskAssistance } from '../../../components/NotBuiltYet';
