export { NotBuiltYetPage as CcaaSelect } from '../../../components/NotBuiltYet';
