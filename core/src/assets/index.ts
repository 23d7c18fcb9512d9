export { network, type NetworkLine, type NetworkStation } from './network';
export { ACCENT, TINT } from './drawing/shapes';
export { logo, logoLettering } from './pictures/brand';
export { getIcon, getImage } from './registry';
export { iconsByName } from './icons';
export { imagesByName } from './images';
