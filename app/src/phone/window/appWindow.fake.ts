export { appWindow } from './appWindow.web';
