import type { APITypes } from '@zenta/core';
import type { Stretch } from '#app/tracking/trackedBooking';

/** A journey. For an option or a fee, a copy of it that has their name and price. */
export type TrackableService = Stretch & {
  segments: (Stretch & { id: string; serviceType?: { modality?: string } })[];
  price?: number | null;
  optionName?: string;
};

/** One product of a funnel event. */
export type TrackableItem = {
  itemId: string;
  itemName: string;
  /** "update" is an after-sale fee. */
  itemCategory: 'ticket' | 'option' | 'update';
  itemVariant: APITypes.Direction;
  itemBrand: string;
  itemCategory2?: 'high_speed' | 'classic_speed';
  itemCategory3: 'connection' | 'direct';
  quantity?: number;
  price?: number | null;
  ticketsPrice?: number;
  currency: string;
  itemListId?: string;
  itemListName?: string;
  coupon?: string;
};

type Given =
  | 'quantity'
  | 'ticketsPrice'
  | 'currency'
  | 'itemListId'
  | 'itemListName'
  | 'coupon'
  | 'itemBrand';

type ItemSource = Partial<Pick<TrackableItem, Given>> & {
  service: TrackableService;
  direction: APITypes.Direction;
  itemCategory: TrackableItem['itemCategory'];
};

export const toTrackingLabel = (name = '') =>
  name.replaceAll(' ', '_').replace(/\W/g, '').toLowerCase();

export function getDirectionRouteCode(stretch?: Partial<Stretch> | null) {
  const from = stretch?.departureStation?.UICStationCode;
  const to = stretch?.arrivalStation?.UICStationCode;
  return from && to ? `${from}_${to}` : '';
}

export function serviceToItemId(
  { segments }: TrackableService,
  itemCategory: TrackableItem['itemCategory'],
  optionName?: string,
) {
  const id = segments.map(segment => `${segment.id}|${getDirectionRouteCode(segment)}`).join('|');
  return itemCategory === 'option' && optionName ? `${id}|${optionName}` : id;
}

function speedOf({ segments: [first] }: TrackableService) {
  const modality = first?.serviceType?.modality;
  if (!modality) return undefined;
  return modality === 'HIGHSPEED_RAIL' ? 'high_speed' : 'classic_speed';
}

export function transformServiceToTrackableItem({
  service,
  direction,
  itemBrand = '',
  currency = 'EUR',
  ...given
}: ItemSource): TrackableItem {
  const { departureStation, arrivalStation, segments, price, optionName } = service;
  const route = `${toTrackingLabel(departureStation.name)}|${toTrackingLabel(arrivalStation.name)}`;

  return {
    ...given,
    itemId: serviceToItemId(service, given.itemCategory, optionName),
    itemName: optionName ? `${route}|${optionName}` : route,
    itemVariant: direction,
    itemBrand,
    itemCategory2: speedOf(service),
    itemCategory3: segments.length > 1 ? 'connection' : 'direct',
    price,
    currency,
  };
}

const TRAIN_TYPES = { high_speed: 'GV', classic_speed: 'TC' } as const;

export const getTainType = (itemCategory2: TrackableItem['itemCategory2']) =>
  itemCategory2 && TRAIN_TYPES[itemCategory2];
