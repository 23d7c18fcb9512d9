export { NotBuiltYet as Tickets } from '../../../components/NotBuiltYet';
