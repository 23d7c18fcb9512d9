export { NotBuiltYetModal as AddAdditionalOptions } from '../../../components/NotBuiltYet';
