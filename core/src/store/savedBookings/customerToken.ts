import { ensureCrmToken } from '../user/auth/ensureCrmToken';

/** Nothing for a guest, and for a customer whose session has ended. */
export function* customerToken() {
  try {
    return yield* ensureCrmToken();
  } catch {
    return undefined;
  }
}
