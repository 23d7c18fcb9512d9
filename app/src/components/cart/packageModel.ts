import type { BookingTypes, CartDetailsTypes } from '@zenta/core';
import type { IconName } from '#app/design-system/primitives';

export type CartPackage = Partial<
  Pick<
    CartDetailsTypes.CartInfos,
    | 'requiredOptions'
    | 'options'
    | 'type'
    | 'segments'
    | 'familyThemeColor'
    | 'nbAdults'
    | 'passengersSummary'
  >
>;

type Option = BookingTypes.CartOption;

const LOOKS = new Map<string, { icon: IconName; isCounted?: true }>([
  ['BAGC', { icon: 'bag16', isCounted: true }],
  ['BAGM', { icon: 'handLuggage16', isCounted: true }],
  ['luggage', { icon: 'bagXl48', isCounted: true }],
  ['BAG+', { icon: 'bagXl16', isCounted: true }],
  ['Seatmap+', { icon: 'seat16' }],
  ['Seatmap', { icon: 'seat16' }],
  ['WIFI+', { icon: 'wifi16' }],
  ['Coupe-file+', { icon: 'movie16' }],
  ['flex', { icon: 'flexibility16' }],
  ['bike', { icon: 'bikeBag24', isCounted: true }],
  ['bike_hook', { icon: 'bikeHook16', isCounted: true }],
  ['pram', { icon: 'stroller16', isCounted: true }],
]);

// Pets are listed with the travellers.
const isPet = ({ optionName }: Option) => optionName === 'ANEWANI_GLOB_ALL_01';
const isChildFlex = ({ name }: Option) => name === 'ZENTAFLEX enfant' || name === 'ZENTAFLEX child';

function lineOf({ optionName, name, shortname, quantity, price }: Option) {
  const { icon = 'question24', isCounted } = LOOKS.get(optionName) ?? {};
  return {
    chip: { iconName: icon, count: isCounted && quantity },
    label: shortname || name,
    quantity,
    // The price of each seat is in the list of seats.
    price: optionName === 'Seatmap' ? undefined : price,
  };
}

function mergedByShortname(options: readonly Option[]) {
  const merged = new Map<string | Option, Option>();
  for (const option of options) {
    const key = option.shortname || option;
    const first = merged.get(key);
    merged.set(key, first ? { ...first, quantity: first.quantity + option.quantity } : option);
  }
  return [...merged.values()];
}

export function packageModel(cart: CartPackage) {
  const { requiredOptions = [], options = [], segments = [], passengersSummary } = cart;
  if (requiredOptions.length === 0 && options.length === 0) return undefined;

  const isFreeForChildren = cart.familyThemeColor === 'secondary';
  const payingChildren = isFreeForChildren ? 0 : (passengersSummary?.children?.count ?? 0);
  const shown = options.filter(option => !isPet(option) && !isChildFlex(option));

  return {
    name: cart.type || (segments[0]?.name ?? ''),
    count: (cart.nbAdults || 1) + payingChildren,
    price: segments[0]?.packPrice,
    isFreeForChildren,
    included: requiredOptions.filter(option => !isPet(option)).map(lineOf),
    additional: mergedByShortname(shown).map(lineOf),
  };
}
