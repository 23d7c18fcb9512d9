import { createAction, type Action } from '@reduxjs/toolkit';
import type { Direction, ProductSearchResponse } from '#core/api/records';
import { sortCbOptions, type parseOption } from '#core/booking/offeredOptions';
import { asResult, type Creator, type Result, type ResultArgs } from '#core/store/actions';
import { settled, type RequestState } from '#core/store/request';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';

type Args = [direction: Direction, ...ResultArgs<ProductSearchResponse>];

type OfferResult =
  | { payload: { direction: Direction; data: ProductSearchResponse }; error: false }
  | { payload: { direction: Direction; data: string }; error: true };

export const createOfferResultAction = (type: string) =>
  createAction(type, (...[direction, ...outcome]: Args) => {
    const { payload: data, error } = asResult(...outcome);
    return { payload: { direction, data }, error };
  }) as unknown as Creator<Args, Action & OfferResult>;

export function takeOffer(
  state: Record<Direction, RequestState<ProductSearchResponse>>,
  { payload: { direction, data }, error }: OfferResult,
) {
  const result = { payload: data, error } as Result<ProductSearchResponse>;
  state[direction] = settled(state[direction], result);
}

/** The options on offer for each direction, in the sale as after it. */
export function offerSelectorsOf<Offer extends RequestState<ProductSearchResponse>>(
  slice: (state: RootState) => Record<Direction, Offer>,
  parse: typeof parseOption,
) {
  const offerSelector = (direction: Direction) => (state: RootState) =>
    slice(state)[direction].data;

  const productsSelector = selectorFactory((direction: Direction) =>
    createSelector(offerSelector(direction), offer => [...(offer?.options ?? [])]),
  );

  const optionsSelector = selectorFactory((direction: Direction, childrenCount?: number) =>
    createSelector(productsSelector(direction), products =>
      products.map(product => parse(product, childrenCount)).sort(sortCbOptions),
    ),
  );

  return {
    offerSelector,
    productsSelector,
    optionsSelector,
    byDirectionSelector: selectorFactory(
      (direction: Direction) => (state: RootState) => slice(state)[direction],
    ),
    optionsStatusSelector: selectorFactory(
      (direction: Direction) => (state: RootState) => slice(state)[direction].status,
    ),
    allOptionsSelector: createSelector(
      optionsSelector('outbound'),
      optionsSelector('inbound'),
      (outbound, inbound) => ({ outbound, inbound }),
    ),
    segmentsSeatmapsAvailableSelector: selectorFactory((direction: Direction) =>
      createSelector(offerSelector(direction), offer => offer?.seatmapsAvailable ?? {}),
    ),
  };
}
