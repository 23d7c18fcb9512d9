import * as selectors from './selectors';

export const SearchHistory = { selectors };
