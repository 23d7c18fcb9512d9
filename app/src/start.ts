import { registerRootComponent } from 'expo';
import { initSentry } from './navigation/start/initSentry';
import { appWindow } from './phone/window/appWindow';
import { loadFonts } from './phone/drawing/fonts';
import { showPanel } from './phone/panel';
import { Root } from './steering/Root';

loadFonts();
initSentry();
appWindow.holdBootSplash();
registerRootComponent(Root);
showPanel();
