import { attempt } from '#core/store/saga';
import { ensureCrmToken } from '#core/store/user/auth/crmToken';

/** Nothing for a guest, and for a customer whose session has ended. */
export const customerToken = () => attempt(ensureCrmToken());
