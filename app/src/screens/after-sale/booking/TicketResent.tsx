export { NotBuiltYetModal as TicketResent } from '../../../components/NotBuiltYet';
