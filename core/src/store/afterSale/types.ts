export type * as AfterSaleAuthTypes from './auth/actions';
export type * as TicketTypes from '../../api/records/tickets';
