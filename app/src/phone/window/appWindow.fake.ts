export { appWindow, useWindowSize } from './appWindow.web';
