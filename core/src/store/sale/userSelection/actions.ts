import { createAction } from '@reduxjs/toolkit';
import type { Direction, Package, Service } from '../../../api/records';
import { createActionWithCallback } from '../../actions';

export const selectService = createAction(
  'sale/service/select',
  (direction: Direction, service?: Service) => ({ payload: { direction, service } }),
);

export const setSelectedServiceTrackingInfo = createAction(
  'sale/service/setSelectedServiceTracking',
  (direction: Direction, service: Service, position: number) => ({
    payload: { direction, service, position },
  }),
);

/** The outbound package creates the booking; the inbound one adds the return to it. */
export const selectPackage = createActionWithCallback()(
  'sale/package/select',
  (direction: Direction, selectedPackage: Package, appVersion: string | undefined) => ({
    payload: { direction, selectedPackage, appVersion },
  }),
);

export const resetSelection = createAction('sale/package/reset', (direction: Direction) => ({
  payload: { direction },
}));

export const setMilitaryPrompt = createAction(
  'sale/selection/setMilitaryPrompt',
  (military?: boolean) => ({ payload: { military } }),
);

export const selectAffiliateCode = createAction(
  'sale/booking/selectAffiliateCode',
  (code?: string) => ({ payload: { code } }),
);
