import type { APITypes, ThemeTypes } from '@zenta/core';
import type {
  PriceDetailGroup,
  PriceDetailRow,
} from '#app/components/cart-summary/PriceDetailGroups';
import { type Recap, type RecapSegment, titleOf, type Translate } from './recap';
import { travelerRows } from './travelerRows';

type Details = PriceDetailGroup['details'];

const FAMILY_COLORS: Partial<Record<APITypes.Family, ThemeTypes.ColorGroup>> = {
  KELM: 'primary',
  NEXT: 'primary',
  PLUS: 'secondary',
};

export function buildBookingRecapGroups(recap: Recap, t: Translate) {
  return [
    { variant: 'travelers', title: t('cartHandler.whoTravels'), details: travelerRows(recap, t) },
    { variant: 'packageType', title: t('cartSummary.packageType'), details: packages(recap) },
    { variant: 'pack', title: t('cartHandler.pack'), details: conditions(recap) },
    { variant: 'included', title: t('common.includedWithTicket'), details: included(recap, t) },
    { variant: 'options', title: t('common.additionalOptions'), details: options(recap, t) },
  ] as const satisfies PriceDetailGroup[];
}

/** One row stands for the whole journey, unless only a part of it is on a bench. */
function packages(recap: Recap): Details {
  const { segments } = recap;
  const families = new Set(segments.map(({ productFamilyId }) => productFamilyId));

  return families.size > 1 && families.has('BENCH')
    ? segments.map(segment => ({ title: titleOf(segment), details: [packageRow(segment, recap)] }))
    : segments.slice(0, 1).map(segment => packageRow(segment, recap));
}

function packageRow({ productFamilyId: family, name }: RecapSegment, recap: Recap): PriceDetailRow {
  const isPlus = family === 'PLUS';

  return {
    label: {
      name: name || recap.type,
      color: FAMILY_COLORS[family],
      iconName: family === 'BENCH' ? 'banquette24' : undefined,
    },
    count: isPlus ? recap.passengers.adults.count : 0,
    price: isPlus && recap.packPrice ? { amount: recap.packPrice } : '',
    emphasis: 'primary',
  };
}

const conditions = (recap: Recap): Details =>
  recap.conditions.map(({ name, quantity, unitPrice }) => ({
    label: name,
    count: quantity,
    price: { amount: unitPrice },
    emphasis: name === 'zenta+' ? 'primary' : 'secondary',
  }));

const included = ({ requiredOptions, totalPayingPassenger }: Recap, t: Translate): Details =>
  (requiredOptions ?? []).map(({ name }) => ({
    label: name,
    count: totalPayingPassenger,
    price: t('misc.included').toLowerCase(),
    emphasis: 'secondary',
    priceColor: 'primary',
  }));

type PricedOption = { name: string; quantity?: number; price?: number };

function options(recap: Recap, t: Translate): Details {
  const rowOf = ({ name, quantity, price }: PricedOption): PriceDetailRow => ({
    label: name === 'ZENTAFLEX_Child' ? t('cartSummary.zentaFlexChild') : name,
    count: quantity,
    price: price ? { amount: price } : t('optionsSelection.options.free'),
    emphasis: 'secondary',
    priceColor: price ? 'tertiary' : 'primary',
  });
  if (recap.segments.length <= 1) return recap.options.map(rowOf);

  const wholeTrip = {
    title: t('cartSummary.wholeTrip').toUpperCase(),
    details: recap.optionsWithoutSeatmap.map(rowOf),
  };
  const seatsByTrain = recap.segments.map(segment => ({
    title: titleOf(segment),
    details: (segment.options ?? [])
      .filter(({ optionName }) => optionName?.toLowerCase() === 'seatmap')
      .map(rowOf),
  }));
  return [wholeTrip, ...seatsByTrain].filter(({ details }) => details.length > 0);
}
