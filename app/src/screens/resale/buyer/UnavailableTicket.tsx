export { NotBuiltYet as UnavailableTicket } from '../../../components/NotBuiltYet';
