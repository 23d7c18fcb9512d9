export { NotBuiltYet as OptionsSelection } from '../../../components/NotBuiltYet';
