import type { Store } from '@zenta/core';

/** Both namespaces name their actions and selectors alike, so one hook can serve either. */
export type SaleOrAfterSale = typeof Store.Sale | typeof Store.AfterSale;
