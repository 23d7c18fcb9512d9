export { NotBuiltYet as UpdateTrip } from '../NotBuiltYet';
