import { createAction } from '@reduxjs/toolkit';
import type { Direction } from '../../../api/records';
import type { SelectedOption } from '../../../booking/bookedOptions';
import { createActionWithCallback } from '../../actions';
import { createOfferResultAction } from '../../common/offeredOptions';

export const fetchOptions = createAction<Direction>('sale/options/fetch');
export const fetchedOptions = createOfferResultAction('sale/options/fetched');

/** The quantities are changes: they add to what the booking holds. */
export const submitOptions = createActionWithCallback()(
  'sale/options/submit',
  (direction: Direction, options: SelectedOption[]) => ({ payload: { direction, options } }),
);

/**
 * Includes the quantities that the form started from: the same change from other quantities is not
 * a retry.
 */
type OptionChange = SelectedOption & { countedFrom?: number };

export const submitBothDirectionOptions = createActionWithCallback()(
  'sale/options/submitBothDirection',
  (optionsOutbound: OptionChange[], optionsInbound: OptionChange[] | undefined) => ({
    payload: { optionsOutbound, optionsInbound },
  }),
);
