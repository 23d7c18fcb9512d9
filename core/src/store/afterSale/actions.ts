import { createAction } from '@reduxjs/toolkit';
import type { Direction } from '#core/api/records';
import type { SelectedOption } from '#core/booking/bookedOptions';
import { asPayload, createActionWithCallback } from '#core/store/actions';

export const resetAfterSale = createAction('afterSale/reset');

export interface OptionsSubmission {
  direction: Direction;
  /** The quantities are totals in an exchange, and additions outside it. */
  options: SelectedOption[];
  upgradeOptionSelected?: boolean;
}

export const submitOptions = createActionWithCallback()(
  'afterSale/options/submit',
  asPayload<OptionsSubmission>,
);
