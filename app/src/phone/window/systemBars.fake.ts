export { systemBars } from './systemBars.web';
