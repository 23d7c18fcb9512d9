export { NotBuiltYet as SearchResults } from '../../../components/NotBuiltYet';
