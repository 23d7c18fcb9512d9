import { createAction } from '@reduxjs/toolkit';

export const setLocale = createAction<string>('locale/setLocale');
export const setUserChosenLocale = createAction<string>('locale/setUserChosenLocale');
