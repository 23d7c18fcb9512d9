import { getApi } from '../../api';
import type { Query } from '../../api/address';
import { askPublicly } from '../APIAuth/askPublicly';

/** Content is the same for all: it is asked with the public token, also for a customer. */
export const askForBlocks = (names: readonly string[], query?: Query) =>
  askPublicly((token, language) => getApi().saleGetCms(token, names, query, language));
