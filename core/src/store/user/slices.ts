import type { RootState } from '../state';

export const userSelector = (state: RootState) => state.user;
export const persistentUserAuthSelector = (state: RootState) => state.persistentStore.userAuth;
