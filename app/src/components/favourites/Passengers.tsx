export { NotBuiltYet as Passengers } from '../NotBuiltYet';
