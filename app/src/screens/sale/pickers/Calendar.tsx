export { NotBuiltYetPage as Calendar } from '../../../components/NotBuiltYet';
