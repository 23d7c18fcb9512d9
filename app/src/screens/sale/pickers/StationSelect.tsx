export { NotBuiltYetPage as StationSelect } from '../../../components/NotBuiltYet';
