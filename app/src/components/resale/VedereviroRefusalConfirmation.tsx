export { NotBuiltYet as VedereviroRefusalConfirmation } from '../NotBuiltYet';
