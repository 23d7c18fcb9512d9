export { NotBuiltYet as OptionsSelection } from '../NotBuiltYet';
