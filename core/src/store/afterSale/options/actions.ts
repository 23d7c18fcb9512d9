import { createAction } from '@reduxjs/toolkit';
import type { Direction } from '../../../api/records';
import type { SelectedOption } from '../../../booking/bookedOptions';
import { createActionWithCallback } from '../../actions';
import { createOfferResultAction } from '../../common/offeredOptions';

/** What has been chosen for one direction and not sent yet. */
export interface OptionsSelection {
  selectedOptions?: SelectedOption[];
  upgradeIsSelected?: boolean;
  changeSeatIsSelected?: boolean;
}

export const fetchOptions = createActionWithCallback()(
  'afterSale/options/fetch',
  (direction: Direction) => ({ payload: { direction } }),
);
export const fetchedOptions = createOfferResultAction('afterSale/options/fetched');

export const setSelectedOptions = createAction<OptionsSelection & { direction: Direction }>(
  'afterSale/options/setSelectedOptions',
);
