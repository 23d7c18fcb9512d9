export { NotBuiltYetModal as RegistrationErrorModal } from '../../components/NotBuiltYet';
