export { NotBuiltYet as Trips } from '../NotBuiltYet';
