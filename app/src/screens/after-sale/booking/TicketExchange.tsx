export { NotBuiltYetModal as TicketExchange } from '../../../components/NotBuiltYet';
