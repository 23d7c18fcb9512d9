import { login, logout, renewIfExpired } from './actions';
import * as selectors from './selectors';

export const APIAuth = { actions: { login, logout, renewIfExpired }, selectors };
