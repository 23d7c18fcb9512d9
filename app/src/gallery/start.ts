import { registerRootComponent } from 'expo';
import { loadFonts } from '#app/phone/drawing/fonts';
import { showPanel } from '#app/phone/panel';
import { Gallery } from './Gallery';

loadFonts();
registerRootComponent(Gallery);
showPanel();
