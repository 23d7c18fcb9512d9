import type { RootState } from '../state';

export const statusSelector = (state: RootState) => state.checkMail.status;
export const errorSelector = (state: RootState) => state.checkMail.error;
export const dataSelector = (state: RootState) => state.checkMail.data;
export const checkMailListSelector = (state: RootState) => dataSelector(state)?.mails;
