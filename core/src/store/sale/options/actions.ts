import { createAction, type Action } from '@reduxjs/toolkit';
import type { Direction, ProductSearchAnswer } from '../../../api/records';
import type { SelectedOption } from '../../../booking/bookedOptions';
import { createActionWithCallback, resultOf, type Creator, type ResultArgs } from '../../actions';

type FetchedArgs = [direction: Direction, ...ResultArgs<ProductSearchAnswer>];
type Fetched =
  | { payload: { direction: Direction; data: ProductSearchAnswer }; error: false }
  | { payload: { direction: Direction; data: string }; error: true };

export const fetchOptions = createAction<Direction>('sale/options/fetch');
export const fetchedOptions = createAction(
  'sale/options/fetched',
  (...[direction, ...outcome]: FetchedArgs) => {
    const { payload: data, error } = resultOf(...outcome);
    return { payload: { direction, data }, error };
  },
) as unknown as Creator<FetchedArgs, Action & Fetched>;

/** The quantities are changes: they add to what the booking holds. */
export const submitOptions = createActionWithCallback()(
  'sale/options/submit',
  (direction: Direction, options: SelectedOption[]) => ({ payload: { direction, options } }),
);

export const submitBothDirectionOptions = createActionWithCallback()(
  'sale/options/submitBothDirection',
  (optionsOutbound: SelectedOption[], optionsInbound: SelectedOption[] | undefined) => ({
    payload: { optionsOutbound, optionsInbound },
  }),
);
