import type { OfferedProduct, Travel } from '#core/api/records';
import { isEqualOptions, journeyOptionsOf, type SelectedOption } from './bookedOptions';
import type { OfferedOption } from './offeredOptions';

type Journey = Travel | null | undefined;

/** Not by `optionName`: a booking lists the flexibility of adults and of children under one. */
const quantityOn = (journey: Journey, { productCode }: OfferedProduct) =>
  journeyOptionsOf(journey).find(option => option.productCode === productCode)?.quantity ?? 0;

/** The part of a wanted change, up or down, that a difference accounts for. */
const partOf = (wanted: number, difference: number) =>
  Math.min(Math.max(difference, Math.min(wanted, 0)), Math.max(wanted, 0));

/** Subtracts from each quantity what an earlier attempt has changed, compared with `before`. */
export const remainingChanges = (wanted: OfferedProduct[], now: Journey, before: Journey = now) =>
  wanted.map(product => {
    const difference = quantityOn(now, product) - quantityOn(before, product);
    return { ...product, quantity: product.quantity - partOf(product.quantity, difference) };
  });

/** The products that an earlier state of the journey had more of. */
export const missingOptions = (offered: OfferedProduct[], now: Journey, before: Journey) =>
  offered
    .map(product => ({
      ...product,
      quantity: quantityOn(before, product) - quantityOn(now, product),
    }))
    .filter(({ quantity }) => quantity > 0);

const floorOf = ({ minQuantity }: OfferedProduct) => minQuantity ?? 0;

/** The same for totals, which count from `minQuantity`: what was held when the offer was made. */
export const remainingTotals = (wanted: OfferedProduct[], now: Journey) =>
  wanted.map(product => {
    const floor = floorOf(product);
    const made = partOf(product.quantity - floor, quantityOn(now, product) - floor);
    return { ...product, quantity: product.quantity - made };
  });

export const changesTotals = (totals: OfferedProduct[], now: Journey) =>
  !isEqualOptions(journeyOptionsOf(now), totals) &&
  totals.some(product => product.quantity !== floorOf(product));

const NEVER_A_CHANGE = ['CoupeFile', 'Seatmap', 'SMS', 'Wifi', 'flex'];

interface Choice {
  values: readonly SelectedOption[];
  options: readonly OfferedOption[];
  isExchangeTunnel?: boolean;
}

/** Whether the values of an after-sale form change anything. */
export const validateOptionQuantities = ({ values, options, isExchangeTunnel }: Choice) =>
  values.some(({ id, quantity }) => {
    if (NEVER_A_CHANGE.includes(id)) return false;
    if (!isExchangeTunnel) return quantity !== 0;
    return options.some(option => option.id === id && option.minQuantity !== quantity);
  });
