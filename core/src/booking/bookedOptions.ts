import type { Direction, Option, Travel } from '#core/api/records';

/** The `optionName` of the options that the app handles specially. */
export const OptionIds = {
  BAG: 'luggage',
  BIG_PET: 'big',
  SEATMAP: 'Seatmap',
  SMALL_PET: 'small',
  STROLLER: 'pram',
  BIKE: 'bike',
  BIKE_HOOK: 'bike_hook',
} as const;

const OPTION_ICONS = {
  [OptionIds.STROLLER]: 'stroller16',
  [OptionIds.BAG]: 'bagXl16',
  [OptionIds.SMALL_PET]: 'petXl16',
  [OptionIds.BIG_PET]: 'petXl16',
  [OptionIds.SEATMAP]: 'seatMap16',
  [OptionIds.BIKE]: 'bikeBag24',
  [OptionIds.BIKE_HOOK]: 'bikeHook16',
} as const;

type OptionIconName = (typeof OPTION_ICONS)[keyof typeof OPTION_ICONS];

export const optionIdToIconNameMap: Partial<Record<string, OptionIconName>> = OPTION_ICONS;

/** One line of an option form. */
export interface SelectedOption {
  id: string;
  quantity: number;
}

export interface CartOption {
  name: string;
  quantity: number;
  price?: number;
  optionName: string;
  shortname?: string;
  iconName?: OptionIconName;
}

type Named = Pick<Option, 'optionName'>;
type Counted = Pick<Option, 'optionName' | 'quantity'>;

export const optionToIconName = ({ optionName }: Named) => optionIdToIconNameMap[optionName];

export const isSeatmapOption = ({ optionName }: Named) => optionName?.toLowerCase() === 'seatmap';

/** Outside an exchange, what an unpaid change has added is listed apart and left out here. */
export const pickOptionProps =
  (isExchangeTunnel?: boolean) =>
  (option: Option): CartOption => ({
    name: option.name,
    quantity: option.quantity - (isExchangeTunnel ? 0 : (option.addedProvisionalCount ?? 0)),
    price: option.price,
    optionName: option.optionName,
    shortname: option.shortname,
    iconName: optionToIconName(option),
  });

/** The options of a whole journey are listed on its first train. */
export const journeyOptionsOf = (travel?: Travel | null) => travel?.segments[0]?.options ?? [];

export const sanitizeAnimalOptions = ({ segments }: Travel): SelectedOption[] =>
  segments
    .flatMap(segment => segment.options ?? [])
    .filter(({ optionName }) =>
      [OptionIds.SMALL_PET, OptionIds.BIG_PET].some(id => id === optionName),
    )
    .map(({ optionName, quantity }) => ({ id: optionName, quantity }));

export const isEqualOptions = (some: readonly Counted[], others: readonly Counted[]) =>
  fingerprint(some) === fingerprint(others);

export const fingerprint = (options: readonly Counted[]) =>
  options
    .map(({ optionName, quantity }) => JSON.stringify([optionName, quantity]))
    .sort()
    .join();

/** One option for each name: the last of that name, with the quantities of all. */
export function mergeOptions(options: readonly Option[]): Option[] {
  const merged = new Map<string, Option>();
  for (const option of options) {
    const quantity = (merged.get(option.optionName)?.quantity ?? 0) + option.quantity;
    merged.set(option.optionName, { ...option, quantity });
  }
  return [...merged.values()];
}

/** The options of each direction, and of both together. */
export const withTotal = ({ outbound, inbound }: Record<Direction, Option[]>) => ({
  outbound,
  inbound,
  total: mergeOptions([...outbound, ...inbound]),
});

/** The options added since the initial list. */
export const addedOptions = (current: readonly Option[], initial: readonly Option[] = []) =>
  current.flatMap(option => {
    const held = initial.find(({ optionName }) => optionName === option.optionName);
    if (!held) return option;
    return option.quantity > held.quantity
      ? { ...option, quantity: option.quantity - held.quantity }
      : [];
  });
