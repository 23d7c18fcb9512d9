export { NotBuiltYetModal as SessionExpiryModal } from '../../../components/NotBuiltYet';
