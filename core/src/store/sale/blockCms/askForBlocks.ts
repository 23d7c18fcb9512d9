import { getApi } from '../../../api';
import type { Query } from '../../../api/address';
import { ensureToken } from '../../APIAuth/ensureToken';
import { ensureLocale } from '../../locale/ensureLocale';
import { call } from '../../saga';

/** Content is the same for all: it is asked with the public token, also for a customer. */
export function* askForBlocks(names: readonly string[], query?: Query) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();
  return yield* call(getApi().saleGetCms, token, names, query, language);
}
