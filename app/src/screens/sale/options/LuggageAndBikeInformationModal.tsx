export { NotBuiltYetModal as LuggageAndBikeInformationModal } from '../../../components/NotBuiltYet';
