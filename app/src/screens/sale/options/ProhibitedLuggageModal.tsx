export { NotBuiltYetModal as ProhibitedLuggageModal } from '../../../components/NotBuiltYet';
