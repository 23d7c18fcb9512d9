import type { APITypes, CartDetailsTypes, JourneySearchTypes } from '@zenta/core';
import type { PriceDetailRow } from '#app/components/cart-summary/PriceDetailGroups';
import type { SeatGroup } from '#app/design-system/travel/DetailsInfo';
import type { Recap, Translate } from './recap';

type AgeGroup = 'adults' | 'children';
type PassengerInfo = CartDetailsTypes.BookingRecap['passengers']['adults']['info'][number];
type Seat = NonNullable<PassengerInfo['seats'][number]>;

const TYPES = { adults: 'A', children: 'C' } as const;

const counted = (t: Translate, kind: AgeGroup | 'nbBabies' | 'pets', count: number) =>
  t(`common.travelersSummary.${kind}`, { count }).toLowerCase();

export function detailsForJourneySearchPassengers(
  t: Translate,
  passengers: readonly Pick<JourneySearchTypes.Traveler, 'type'>[],
  prices: APITypes.Service['vedereviro']['vedereviroPrices'] | undefined,
  key: AgeGroup,
): PriceDetailRow[] {
  const count = passengers.filter(({ type }) => type === TYPES[key]).length;
  if (!count) return [];
  return [
    { label: counted(t, key, count), price: { amount: prices?.[key] ?? 0 }, emphasis: 'primary' },
  ];
}

export function detailsForPets(
  t: Translate,
  { count, totalPrice = 0 }: { count?: number; totalPrice?: number },
  priceText?: string,
): PriceDetailRow[] {
  if (!count) return [];
  return [
    {
      label: counted(t, 'pets', count),
      price: priceText || { amount: totalPrice },
      emphasis: 'primary',
      priceColor: 'tertiary',
    },
  ];
}

export const travelerRows = (recap: Recap, t: Translate): PriceDetailRow[] => [
  ...passengerRows(recap, t, 'adults'),
  ...passengerRows(recap, t, 'children'),
  ...babyRows(recap, t),
  ...detailsForPets(t, recap.animals),
  ...discountRows(recap, t),
];

function passengerRows(recap: Recap, t: Translate, key: AgeGroup): PriceDetailRow[] {
  const group = recap.passengers[key];
  if (!group?.count) return [];

  const seated = group.info.map(passenger => seatsOf(passenger, recap, t));
  const onOneTrain = seated.flatMap(({ identity, seats: [first] }) =>
    first ? [identity, first.seat] : [identity],
  );
  const onSeveralTrains = seated.length > 0 ? seated : group.names;

  return [
    {
      label: counted(t, key, group.count),
      subLabels: recap.segments.length > 1 ? onSeveralTrains : onOneTrain,
      price: { amount: group.totalPrice },
      emphasis: 'primary',
      priceColor: 'tertiary',
    },
  ];
}

function seatsOf(passenger: PassengerInfo, { segments }: Recap, t: Translate): SeatGroup {
  const { name, birthDate = '', seats } = passenger;

  return {
    identity: `${name} - ${birthDate}`,
    seats: seats.flatMap((seat, index) => {
      if (!seat?.carriage || !seat.number || !seat.description) return [];
      const { origin, destination } = seat;
      return { origin, destination, seat: seatText(seat, !!segments[index]?.isZentaSlow, t) };
    }),
  };
}

function seatText(seat: Seat, isZentaSlow: boolean, t: Translate) {
  if (seat.unavailableSeat) return t('seatMap.noSeatAvailable');
  if (!seat.name) return t('cartHandler.seatUnassigned');

  const place = `${t('seatMap.carriage')} ${seat.carriage}, ${t('seatMap.seat')} ${seat.number}`;
  return `${seat.name} - ${place}${isZentaSlow ? '' : `, ${seat.description}`}`;
}

function babyRows({ nbBabies }: Recap, t: Translate): PriceDetailRow[] {
  if (nbBabies <= 0) return [];
  const label = counted(t, 'nbBabies', nbBabies);
  return [{ label, price: t('misc.free'), emphasis: 'primary', priceColor: 'primary' }];
}

function discountRows(recap: Recap, t: Translate): PriceDetailRow[] {
  if (!recap.totalDiscount) return [];
  const label = t(recap.isDiscountOnlyLabel ? 'common.discount' : 'common.militaryDiscount');
  return [{ label, price: { amount: -recap.totalDiscount }, priceColor: 'primary' }];
}
