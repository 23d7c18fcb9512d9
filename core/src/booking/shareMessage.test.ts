import { i18n } from '#core/i18n';
import { getBookingShareMessage } from './shareMessage';
import { aBooking, aTravelBy } from './testing/records';

it('describes a one-way trip in two lines, in Paris time', () => {
  expect(getBookingShareMessage(aBooking(), i18n({ locale: 'en-GB' }).t)).toBe(
    'I booked this trip\n' +
      'Departure from Paris Sud on 01/05 at 00:30. Arrival in Lyon Centre at 02:35 aboard ZENTA 7801.',
  );
});

it('adds a line for the return, and names all trains', () => {
  const inbound = aTravelBy({}, { serviceName: '7802' }, { serviceName: '7803' });
  const message = getBookingShareMessage(aBooking({ inbound }), i18n({ locale: 'fr-FR' }).t);

  expect(message?.split('\n')[2]).toBe(
    'Retour le 01/05 au départ de Paris Sud à 00:30. Arrivée à Lyon Centre à 02:35 à bord des ZENTA 7801, 7802 et 7803.',
  );
});
