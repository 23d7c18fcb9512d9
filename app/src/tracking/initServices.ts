export { initAdjust } from './adjust';
export { initOneTrust } from './consent';
export { initFirebase } from './firebase';
export { initPianoAnalytics } from './piano';
