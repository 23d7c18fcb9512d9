export { NotBuiltYetModal as SuggestAddLuggageModal } from '../../../components/NotBuiltYet';
