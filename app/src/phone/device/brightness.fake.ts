export { brightness } from './brightness.web';
