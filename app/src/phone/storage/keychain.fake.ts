export { keychain } from './keychain.web';
