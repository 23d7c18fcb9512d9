import { checkMailVarnConnect, getCreateConnectUrl } from './actions';
import * as selectors from './selectors';

export const VarnConnect = { actions: { checkMailVarnConnect, getCreateConnectUrl }, selectors };
