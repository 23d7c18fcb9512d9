import { getApi } from '../../api';
import type { Query } from '../../api/address';
import { askPublicly } from '../APIAuth';

/**
 * Content is the same for everybody, so it is fetched with the public token, even for a customer.
 */
export const askForBlocks = (names: readonly string[], query?: Query) =>
  askPublicly((token, language) => getApi().saleGetCms(token, names, query, language));
