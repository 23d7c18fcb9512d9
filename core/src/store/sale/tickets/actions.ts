import type { TicketsDetails } from '../../../api/records';
import { asPayload, createActionWithCallback } from '../../actions';
import { createTicketsResultAction } from '../../ticketsResult';

export const fetchTickets = createActionWithCallback<TicketsDetails>()(
  'sale/tickets/fetch',
  asPayload<{ bookingNumber?: string; email?: string }>,
);
export const fetchedTickets = createTicketsResultAction('sale/tickets/fetched');
