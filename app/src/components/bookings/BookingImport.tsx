export { NotBuiltYet as BookingImport } from '../NotBuiltYet';
