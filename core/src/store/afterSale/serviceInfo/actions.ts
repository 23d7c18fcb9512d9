/*
 * Defines the actions that clear, request and deliver the running information of a journey.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Direction, ServiceInfo } from '../../../api/records';

export const clearServiceInfo = createAction('after-sale/service-info/clear');

export const fetchServiceInfo = createAction<{ bookingNumber: string; direction: Direction }>(
  'after-sale/service-info/fetch',
);
/**
 * The data field holds either the list or, after a failure, its text; reducers tell them apart by
 * type.
 */
export const fetchedServiceInfo = createAction(
  'after-sale/service-info/fetched',
  ({ data, direction }: { data?: ServiceInfo[]; direction: Direction }, error?: string) => ({
    payload: { data: error ?? data, direction },
    error: error !== undefined,
  }),
);
