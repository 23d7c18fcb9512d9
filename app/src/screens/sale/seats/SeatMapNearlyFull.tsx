export { NotBuiltYetModal as SeatMapNearlyFull } from '../../../components/NotBuiltYet';
