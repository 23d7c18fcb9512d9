// The screens that stand in more than one stack.
import { lazyScreen } from '../lazyScreen';

export const InternalError = lazyScreen(
  'InternalError',
  () => import('../../screens/shell/InternalError'),
);
export const CheckVarnConnect = lazyScreen(
  'CheckVarnConnect',
  () => import('../../screens/user/CheckVarnConnect/CheckVarnConnect'),
);
export const TicketsTabs = lazyScreen('TicketsTabs', () => import('./TicketsTabs'));
