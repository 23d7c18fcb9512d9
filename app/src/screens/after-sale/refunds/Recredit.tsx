export { NotBuiltYetModal as Recredit } from '../../../components/NotBuiltYet';
