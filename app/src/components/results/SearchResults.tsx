export { NotBuiltYet as SearchResults } from '../NotBuiltYet';
