import { checkMail, reset } from './actions';
import * as selectors from './selectors';

export const CheckMail = { actions: { checkMail, reset }, selectors };
