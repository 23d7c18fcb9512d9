export { NotBuiltYet as UpdatePassword } from '../NotBuiltYet';
