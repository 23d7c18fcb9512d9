export { readingOrder } from './readingOrder.web';
