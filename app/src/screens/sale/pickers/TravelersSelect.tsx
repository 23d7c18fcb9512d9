export { NotBuiltYetPage as TravelersSelect } from '../../../components/NotBuiltYet';
