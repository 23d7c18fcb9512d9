export { NotBuiltYet as MyFavourites } from '../../../components/NotBuiltYet';
