export { NotBuiltYetModal as SalesOpeningRegistrationModal } from '../../../components/NotBuiltYet';
