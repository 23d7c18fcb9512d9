import type { BookingRecord } from './booking';

export interface TicketsDetails {
  outbound: TicketSide | null;
  inbound: TicketSide | null;
}

export interface TicketSide {
  // one entry for each train, cancelled ones too, in order
  segments: TicketSegment[];
}

export interface TicketSegment {
  productCategory: string; // "Banquette" for a bench
  passengers: TicketPassenger[] | null;
  isInDoubt?: boolean; // set by the store alone: a change may have replaced these tickets
}

export interface TicketPassenger {
  firstName: string;
  lastName: string;
  type: 'A' | 'C';
  readyToGo: boolean;
  seatMapPassenger: { seat: { carriage: number; number: string; description: string } };
  ticket: { billetText: string; qrCode: string | null }; // billetText in ISO-8859-1, drawn as an Aztec code
}

export interface BookingAndTickets {
  booking: BookingRecord;
  tickets?: TicketsDetails;
}
