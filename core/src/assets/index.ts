export { network, type NetworkLine, type NetworkStation } from './network';
