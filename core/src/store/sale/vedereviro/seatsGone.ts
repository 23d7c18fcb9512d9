import { refusalOf } from '../../../api';
import type { ApiResponse } from '../../../api/response';

export const SEATS_GONE = 'VEDEREVIRO_TICKET_NO_LONGER_AVAILABLE';

const CODE_PREFIX = '164';

/** The failure text for a response which says that the resold seats are no longer the buyer's. */
export const seatsGoneOf = (response: ApiResponse<unknown>) =>
  String(refusalOf(response)?.code).startsWith(CODE_PREFIX) ? SEATS_GONE : undefined;
