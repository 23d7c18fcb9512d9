import { createAction } from '@reduxjs/toolkit';
import type { Direction } from '../../api/records';
import type { SelectedOption } from '../../booking/bookedOptions';
import type { ContactCustomer } from '../../booking/contactForm';

/** Its `birthdate` is written "2000-12-31", or is empty. */
export type SavedCustomer = Partial<ContactCustomer>;

export const reset = createAction('savedInputs/reset');
export const resetSaleSavedInputs = createAction('savedInputs/resetSale');
export const setInviteToConnect = createAction<boolean>('savedInputs/setInviteToConnect');
export const updateSavedCustomer = createAction<SavedCustomer>('savedInputs/updateSavedCustomer');

export const updateSavedSaleOptions = createAction(
  'savedInputs/updateSavedSaleOptions',
  (direction: Direction, options: SelectedOption[]) => ({ payload: { direction, options } }),
);
