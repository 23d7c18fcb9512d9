export { NotBuiltYet as BookingConfirmation } from '../../../components/NotBuiltYet';
