export { NotBuiltYet as Booking } from '../../../components/NotBuiltYet';
