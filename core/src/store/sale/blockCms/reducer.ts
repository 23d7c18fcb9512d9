import { createReducer } from '@reduxjs/toolkit';
import { loading, type RequestState } from '../../request';
import { fetchBlocCms, fetchedBlocCms, type CmsBlocks } from './actions';

export type BlockCmsState = RequestState<CmsBlocks> & { data: CmsBlocks };

export const INITIAL_STATE: BlockCmsState = { data: {} };

export const blockCmsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchBlocCms, loading);
  builder.addCase(fetchedBlocCms, (state, { payload, error }) =>
    error
      ? { ...state, status: 'error', error: payload }
      : { status: 'success', data: { ...state.data, ...payload } },
  );
});
