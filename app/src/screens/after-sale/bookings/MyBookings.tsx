export { NotBuiltYet as MyBookings } from '../../../components/NotBuiltYet';
