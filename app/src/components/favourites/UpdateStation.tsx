export { NotBuiltYet as UpdateStation } from '../NotBuiltYet';
