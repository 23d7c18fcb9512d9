import type {
  BookingAndTickets,
  TicketPassenger,
  TicketsDetails,
  TicketSide,
} from '#core/api/records';
import { wholeBooking } from './booking';
import {
  count,
  isRecord,
  listOf,
  optional,
  orNull,
  plainRecord,
  record,
  refuse,
  type Shape,
  text,
  wholeList,
} from './shape';

const passenger = record<TicketPassenger>({
  firstName: text,
  lastName: text,
  type: text,
  seatMapPassenger: plainRecord({
    seat: plainRecord({ carriage: count, number: text, description: text }),
  }),
  ticket: plainRecord<TicketPassenger['ticket']>({ billetText: text }),
});

const side = orNull(
  record<TicketSide>({
    segments: wholeList(record({ productCategory: text, passengers: orNull(listOf(passenger)) })),
  }),
);

const sides = record<TicketsDetails>({ outbound: side, inbound: side });

const wholeTickets: Shape<TicketsDetails> = data =>
  isRecord(data) && ('outbound' in data || 'inbound' in data) ? sides(data) : refuse();

export const tickets = optional(wholeTickets);

export const bookingsAndTickets = optional(
  wholeList(record<BookingAndTickets>({ booking: wholeBooking, tickets })),
);
