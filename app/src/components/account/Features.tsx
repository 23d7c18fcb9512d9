export { NotBuiltYet as Features } from '../NotBuiltYet';
