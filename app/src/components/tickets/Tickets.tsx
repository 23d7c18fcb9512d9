export { NotBuiltYet as Tickets } from '../NotBuiltYet';
