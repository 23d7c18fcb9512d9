import { type APITypes, Store } from '@zenta/core';
import { isClassicSpeed } from '#app/components/journey/speed';

type Service = Omit<APITypes.Service, 'vedereviro'> & Partial<Pick<APITypes.Service, 'vedereviro'>>;

/** Why a journey cannot be booked: the back end's text, or a translation key. */
type JourneyStatus =
  | { text: string }
  | { key: `common.${'resaleDirect' | 'fullTrain' | 'departedTrain'}` };

const restrictionOf = ({ segments }: Service) =>
  segments.map(({ restrictionException }) => restrictionException?.message).find(Boolean);

function statusOf(service: Service): JourneyStatus | undefined {
  const { full, kelmSalesOpeningMessage, vedereviro } = service;
  const restriction = restrictionOf(service);

  if (kelmSalesOpeningMessage) return { text: kelmSalesOpeningMessage };
  if (!restriction && !full) return undefined;
  if (vedereviro?.canVedereviroDirect) return { key: 'common.resaleDirect' };
  return restriction ? { text: restriction } : { key: 'common.fullTrain' };
}

function resaleOf({ vedereviro }: Service) {
  if (vedereviro?.canVedereviroDirect) return 'direct';
  return vedereviro?.canVedereviro ? 'waitingList' : undefined;
}

function speedNameOf({ segments }: Service, unavailable: boolean) {
  if (segments.some(isClassicSpeed)) return 'classicSpeedName';
  return unavailable ? undefined : 'highSpeedName';
}

type Situation = {
  /** The journey is the one that the traveller is exchanging. */
  initial?: boolean;
  hasLeft?: boolean;
  /** Resold seats can be taken, which no exchange allows. */
  offersResale?: boolean;
};

export function journeyCardModel(
  found: APITypes.Service,
  { initial = false, hasLeft = false, offersResale = true }: Situation = {},
) {
  const service = offersResale && !hasLeft ? found : { ...found, vedereviro: undefined };
  const { full, segments, isBestPrice, remainingSeats } = service;
  const hasPromo = !!service.isPromo && !!service.promoMessage;
  const status = hasLeft ? ({ key: 'common.departedTrain' } as const) : statusOf(service);
  const resale = resaleOf(service);
  // Without a price there is nothing to choose from.
  const unavailable = initial || !!status || !Store.Sale.utils.isSaleableService(found);

  const priceBlocks = [
    initial && 'initial',
    !!resale && 'vedereviro',
    !full && !hasPromo && 'basic',
    !unavailable && hasPromo && 'promo',
  ] as const;

  return {
    unavailable,
    status,
    resale,
    priceBlocks: priceBlocks.filter(block => block !== false),
    isZentaSlow: segments.some(isClassicSpeed),
    speedName: speedNameOf(service, unavailable),
    canUnfold: segments.length > 1 && !unavailable,
    showsBestPrice: isBestPrice && !unavailable && !hasPromo,
    showsLastSeats: (remainingSeats ?? 0) > 0 && !unavailable && !hasPromo,
    travelInfo: unavailable ? undefined : segments[0]?.travelInfo?.[0]?.content,
  } as const;
}

export type JourneyCardModel = ReturnType<typeof journeyCardModel>;

/** The ids of its trains, concatenated: a booking identifies its journey this way. */
export const serviceIdentifierOf = ({ segments }: APITypes.Service) =>
  segments.map(({ id }) => id).join('');
