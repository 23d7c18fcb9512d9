export { NotBuiltYetModal as RefreshBookingModal } from '../../../components/NotBuiltYet';
