import * as actions from './actions';
import * as selectors from './selectors';

export const UserFlags = { actions, selectors };
