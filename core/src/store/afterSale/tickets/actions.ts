import { createAction } from '@reduxjs/toolkit';
import type { TicketsDetails } from '../../../api/records';
import { createActionWithCallback } from '../../actions';
import { createTicketsResultAction } from '../../ticketsResult';

export const fetchTickets = createActionWithCallback<TicketsDetails>()('afterSale/tickets/fetch');
export const fetchedTickets = createTicketsResultAction('afterSale/tickets/fetched');
export const resetTickets = createAction('afterSale/tickets/reset');
