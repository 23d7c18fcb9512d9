export { NotBuiltYet as AddPassengers } from '../../../components/NotBuiltYet';
