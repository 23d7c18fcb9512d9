export { isANDROID, isIOS, platform } from './platform.web';

export const isBrowser: boolean = false;
