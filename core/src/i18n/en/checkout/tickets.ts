import type { tickets as french } from '#core/i18n/fr/checkout/tickets';
import type { Translated } from '#core/i18n/translated';

export const tickets: Translated<typeof french> = {
  title: 'My tickets',
  outboundTicketLabel: 'Outbound ticket',
  inboundTicketLabel: 'Inbound ticket',
  download: 'Download',
  bench: 'Carriage {{carriage}} - Side bench in the hallway',
  placementWithDescription: 'Carriage {{carriage}} - {{description}} - Seat {{number}}',
  placement: 'Carriage {{carriage}} - Seat {{number}}',
  documentTitle: 'My tickets - ZENTA',
  addedToWallet: 'Tickets added to your wallet',
  code: 'Ticket code, to show when boarding',
  inDoubt:
    'We do not know yet whether your change went through. If it did, this ticket is no longer valid: go online to check.',
  gotBackToBooking: 'Back to my booking',
  nbBabies: { one: '+1 Little One', other: '+%{count} Little Ones' },
  trainNumber: 'Train number: {{trainNumber}}',
  trainType: 'Train type: {{trainType}}',
  bookingNumber: 'Booking number: {{bookingNumber}}',
  passengerCount: { one: '{{count}} passenger', other: '{{count}} passengers' },
  passengerNumber: 'Passenger {{passengerNumber}}',
  travelTime: {
    title: 'Journey time:',
    durationHours: '{{count}}h',
    durationMinutes: '{{count}}min',
  },
};
