export { storage } from './storage.web';
