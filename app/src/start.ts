import { initSentry } from './navigation/start/initSentry';
import { appWindow } from './phone/window/appWindow';
import { loadFonts } from './phone/drawing/fonts';
import { showPanel } from './phone/panel';
import { Root } from './steering/Root';

// Imported from 'expo', it would bring all of Expo's core along, which a browser does not need.
const { default: registerRootComponent } = require('expo/src/launch/registerRootComponent');

loadFonts();
initSentry();
appWindow.holdBootSplash();
registerRootComponent(Root);
showPanel();
