export { NotBuiltYetModal as VedereviroBuyerRegistrationModal } from '../../../components/NotBuiltYet';
