import type { BookingRecord, Travel } from '#core/api/records';
import { optionIdToIconNameMap, type SelectedOption } from '#core/booking/bookedOptions';
import { type OfferedOption, quantitiesById } from '#core/booking/offeredOptions';
import { hasArrived, isCancelled } from '#core/booking/trains';
import type { TravelerCounts } from '#core/booking/travelers';
import { PASSENGER_PRICES } from '#core/constants/general';
import type { CartInfos } from './cartInfos';
import { type ProvisionalPassengersAndOptions, unlessEmpty } from './provisional';

export interface CartUpdate {
  booking: BookingRecord;
  availableOptions: readonly OfferedOption[];
  cartInfos: CartInfos;
  zentaPlusUpgradePrice?: number;
  selectedOptions?: readonly SelectedOption[];
  /** Those being added. */
  passengers?: Pick<TravelerCounts, 'pets' | 'children' | 'nbBabies'>;
  isZentaPlusUpgradeSelected?: boolean;
  isChangeSeatSelected?: boolean;
}

/** The cart with what has been chosen on the screen and not sent yet. */
export function getUpdatedCartInfos(update: CartUpdate): CartInfos {
  const { booking, cartInfos, passengers } = update;
  const travel = booking[cartInfos.direction];
  if (!travel) return cartInfos;

  const provisionalPassengersAndOptions = unlessEmpty(additionsOf(update, travel));
  const total = getUpdatedTotalPrice({ service: travel, provisionalPassengersAndOptions });

  return {
    ...cartInfos,
    totalPrice: total,
    priceToBePaid: total,
    nbBabies: cartInfos.nbBabies + (passengers?.nbBabies ?? 0),
    provisionalPassengersAndOptions,
  };
}

function additionsOf(update: CartUpdate, travel: Travel): ProvisionalPassengersAndOptions {
  const { passengers, isZentaPlusUpgradeSelected, isChangeSeatSelected } = update;
  const pending = update.cartInfos.provisionalPassengersAndOptions;
  const trains = chargedTrains(travel);

  const upgradePrice = isZentaPlusUpgradeSelected ? update.zentaPlusUpgradePrice : undefined;
  const animals = {
    quantity: (pending?.animals?.quantity ?? 0) + (passengers?.pets ?? 0),
    unitPrice: PASSENGER_PRICES.PETS * trains,
  };
  const children = {
    quantity: (pending?.children?.quantity ?? 0) + (passengers?.children ?? 0),
    unitPrice: PASSENGER_PRICES.CHILDREN * trains,
    passengers: pending?.children?.passengers ?? [],
  };

  return {
    upgradeProvisionalTotalPrice: upgradePrice ?? pending?.upgradeProvisionalTotalPrice,
    options: chosenOptions(update),
    // An empty list announces seats that are still to be chosen.
    passengersSeats:
      isChangeSeatSelected || isZentaPlusUpgradeSelected ? [] : pending?.passengersSeats,
    animals: animals.quantity > 0 ? animals : undefined,
    children: children.quantity > 0 ? children : undefined,
    seatmapProvisionalPriceDifference: travel.seatmapPriceDifference,
  };
}

/** Additions are charged for each train that still runs, unless the journey is over. */
const chargedTrains = (travel: Travel) =>
  hasArrived(travel) ? 0 : travel.segments.filter(train => !isCancelled(train)).length;

function chosenOptions({ availableOptions, selectedOptions }: CartUpdate) {
  const quantities = quantitiesById(selectedOptions);

  return availableOptions
    .map(option => ({
      ...option,
      quantity: quantities.get(option.id) ?? 0,
      iconName: optionIdToIconNameMap[option.id],
      optionName: option.id,
    }))
    .filter(({ quantity }) => quantity > 0);
}

export function getUpdatedTotalPrice({
  service: travel,
  provisionalPassengersAndOptions: additions,
}: {
  service: Travel;
  provisionalPassengersAndOptions?: ProvisionalPassengersAndOptions;
}) {
  if (isCancelled(travel)) return 0;

  const { animals, children, options = [], upgradeProvisionalTotalPrice = 0 } = additions ?? {};
  const amounts = [
    (travel.newPrice ? travel.priceToBePaid : travel.price) ?? 0,
    upgradeProvisionalTotalPrice,
    // The back end's price already includes the pets and children that were sent to it.
    priceOfOthers(animals, travel.animalProvisionalCount),
    priceOfOthers(children, travel.addedPassengers?.passengers.length),
    ...options.map(({ quantity, price }) => quantity * (price ?? 0)),
  ];

  return amounts.reduce((sum, amount) => sum + amount);
}

const priceOfOthers = (added?: { quantity: number; unitPrice: number }, priced = 0) =>
  added ? Math.max(0, added.quantity - priced) * added.unitPrice : 0;
