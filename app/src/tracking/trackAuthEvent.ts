import { logFirebaseEvent } from './firebase';
import pianoTracker from './piano';

export function trackAuthEvent({ event }: { event?: 'login' | 'logout' }) {
  if (!event) throw new Error('missing params !');

  if (event === 'logout') {
    pianoTracker.trackEvent(event);
    logFirebaseEvent(event);
  } else {
    pianoTracker.trackEvent(event, { user_login_method: 'email' });
    logFirebaseEvent(event, { method: 'email' });
  }
}
