export { Worldline } from './worldline.web';
