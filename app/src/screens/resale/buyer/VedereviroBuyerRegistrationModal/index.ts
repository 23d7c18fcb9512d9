export { VedereviroBuyerRegistrationModal } from './VedereviroBuyerRegistrationModal';
