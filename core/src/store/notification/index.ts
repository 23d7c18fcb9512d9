import * as actions from './actions';
import * as selectors from './selectors';

export const Notification = { actions, selectors };
