export { NotBuiltYet as SeatMap } from '../../../components/NotBuiltYet';
