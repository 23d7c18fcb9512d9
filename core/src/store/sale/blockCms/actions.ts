import { createAction } from '@reduxjs/toolkit';
import type { CmsBlock } from '../../../api/records';
import { createResultAction } from '../../actions';

/** By name. */
export type CmsBlocks = Partial<Record<string, CmsBlock>>;

export const fetchBlocCms = createAction<string[]>('blocCms/fetch');
export const fetchedBlocCms = createResultAction<CmsBlocks>('blocCms/fetched');

/** Loads the blocks that the whole app reads, in the locale of the store. */
export const fetchAppCmsData = createAction<string | undefined>('blocCms/fetchAppCmsData');
