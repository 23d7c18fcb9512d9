import type { RootState } from '../state';

export const notificationInfoSelector = (state: RootState) => state.notificationInfo.data;
export const errorSelector = (state: RootState) => state.notificationInfo.error;
