export { NotBuiltYet as MoreView } from '../../../components/NotBuiltYet';
