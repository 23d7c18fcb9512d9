export { NotBuiltYet as SeatMap } from '../NotBuiltYet';
