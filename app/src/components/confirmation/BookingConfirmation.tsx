export { NotBuiltYet as BookingConfirmation } from '../NotBuiltYet';
