export { NotBuiltYet as Zentaland } from '../../../components/NotBuiltYet';
