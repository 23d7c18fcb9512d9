import type { RootState } from '../../state';

export const blockCmsSlice = (state: RootState) => state.sale.blockCms;
