export { NotBuiltYet as Favourites } from '../../../components/NotBuiltYet';
