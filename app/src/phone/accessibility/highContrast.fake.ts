export { isHighContrastEnabled } from './highContrast.web';
