import { login, logout } from './actions';
import * as selectors from './selectors';

export const APIAuth = { actions: { login, logout }, selectors };
