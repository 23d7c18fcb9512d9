export { NotBuiltYet as VedereviroRefusalConfirmation } from '../../../components/NotBuiltYet';
