export { NotBuiltYet as BookingsView } from '../NotBuiltYet';
