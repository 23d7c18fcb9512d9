export { NotBuiltYet as UnavailableTicket } from '../NotBuiltYet';
