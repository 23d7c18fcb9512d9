export { reducedMotion } from './reducedMotion.web';
