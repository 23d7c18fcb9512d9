import { createReducer } from '@reduxjs/toolkit';
import type { CheckMailResult } from '../../api/records';
import { loading, settled, type RequestState } from '../request';
import { checkedMail, checkMail, reset } from './actions';

export const INITIAL_STATE: RequestState<CheckMailResult> = {};

export const checkMailReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(checkMail, loading);
  builder.addCase(checkedMail, (_, result) => settled(INITIAL_STATE, result));
  builder.addCase(reset, () => INITIAL_STATE);
});
