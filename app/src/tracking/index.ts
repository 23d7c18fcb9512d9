export { staticData, webViewModal } from './screenTable';
export { trackScreenViews } from './screenViews';
export { trackAuthEvent } from './trackAuthEvent';
