import { attempt } from '../saga';
import { ensureCrmToken } from '../user/auth/crmToken';

/** Nothing for a guest, and for a customer whose session has ended. */
export const customerToken = () => attempt(ensureCrmToken());
