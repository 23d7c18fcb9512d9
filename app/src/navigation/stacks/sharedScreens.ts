// The screens that appear in more than one stack.
import { lazyScreen } from '#app/navigation/lazyScreen';

export const InternalError = lazyScreen('InternalError');
export const CheckVarnConnect = lazyScreen('CheckVarnConnect');
export const Features = lazyScreen('Features');
export const Login = lazyScreen('Login');
export const TicketsTabs = lazyScreen('TicketsTabs');
