export { NotBuiltYet as Station } from '../NotBuiltYet';
