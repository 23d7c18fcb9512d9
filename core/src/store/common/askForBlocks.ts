import { getApi } from '#core/api';
import type { Query } from '#core/api/address';
import { askPublicly } from '#core/store/APIAuth';

/**
 * Content is the same for everybody, so it is fetched with the public token, even for a customer.
 */
export const askForBlocks = (names: readonly string[], query?: Query) =>
  askPublicly((token, language) => getApi().saleGetCms(token, names, query, language));
