import { type CartDetailsTypes, Constants, type i18nTypes } from '@zenta/core';
import dayjs from 'dayjs';
import type { CalendarEvent } from '#app/phone/device/calendar.types';

type Segment = CartDetailsTypes.CartSegment;
type Translate = i18nTypes.Translate;

export type Trip = {
  cartRecap: Pick<CartDetailsTypes.CartRecap, 'outbound' | 'inbound'>;
  bookingNumber?: string;
};

const { BENCH, KELM } = Constants.PRODUCT_FAMILY_ID;

/** One event for each train that still runs and whose times are known, in the order of travel. */
export const calendarEvents = ({ cartRecap, bookingNumber }: Trip, t: Translate): CalendarEvent[] =>
  [cartRecap.outbound, cartRecap.inbound]
    .flatMap(recap => (recap && recap.state !== 'Cancelled' ? recap.segments : []))
    .filter(
      ({ isCancelled, departureStation, arrivalStation }) =>
        !isCancelled && departureStation.departureTimestamp && arrivalStation.arrivalTimestamp,
    )
    .map(segment => {
      const { departureStation: from, arrivalStation: to } = segment;
      const start = dayjs(from.departureTimestamp);
      const end = dayjs(to.arrivalTimestamp);
      const notes = [
        t('tickets.bookingNumber', { bookingNumber }),
        travelTimeLine(end.diff(start, 'minute'), t),
        ...trainLines(segment, t),
        ...passengerLines(segment, t),
      ];

      return {
        title: `${from.name} - ${to.name}`,
        startDate: start.toISOString(),
        endDate: end.toISOString(),
        location: from.name,
        notes: notes.join('\n'),
      };
    });

function travelTimeLine(durationMinutes: number, t: Translate) {
  const hours = Math.floor(durationMinutes / 60);
  const minutes = durationMinutes % 60;

  return [
    `${t('tickets.travelTime.title')} `,
    hours > 0 ? t('tickets.travelTime.durationHours', { count: hours }) : '',
    minutes > 0 ? t('tickets.travelTime.durationMinutes', { count: minutes }) : '',
  ].join('');
}

const trainLines = ({ serviceName, serviceType }: Segment, t: Translate) => [
  t('tickets.trainNumber', { trainNumber: serviceName }),
  ...(serviceType.name ? [t('tickets.trainType', { trainType: serviceType.name })] : []),
];

function passengerLines({ seatMapPassengers, productFamilyId }: Segment, t: Translate) {
  const seatText = (seat: Segment['seatMapPassengers'][number]['seat']) => {
    if (!seat) return '';
    if (productFamilyId === BENCH) return t('tickets.bench', seat);
    return t(
      productFamilyId === KELM ? 'tickets.placement' : 'tickets.placementWithDescription',
      seat,
    );
  };

  return [
    `${t('tickets.passengerCount', { count: seatMapPassengers.length })}:`,
    ...seatMapPassengers.map(
      ({ seat }, index) =>
        `${t('tickets.passengerNumber', { passengerNumber: index + 1 })}: ${seatText(seat)} `,
    ),
  ];
}
