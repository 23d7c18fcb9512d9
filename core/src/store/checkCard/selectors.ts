import type { RootState } from '../state';

export const statusSelector = (state: RootState) => state.checkCard.status;
export const errorSelector = (state: RootState) => state.checkCard.error;
export const dataSelector = (state: RootState) => state.checkCard.data;
export const tokenSelector = (state: RootState) => state.checkCard.token;
