import { FontDisplay, loadAsync } from 'expo-font';
import { fireAndForget } from '#app/phone/fireAndForget';

const swapped = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/** Nothing waits for this: texts are drawn in the system's font until ours has arrived. */
export function loadFonts() {
  const fonts = {
    'ZentaRounded-Light': swapped(require('../../../assets/fonts/ZentaRounded-Light.ttf')),
    'ZentaRounded-Book': swapped(require('../../../assets/fonts/ZentaRounded-Book.ttf')),
    'ZentaRounded-Medium': swapped(require('../../../assets/fonts/ZentaRounded-Medium.ttf')),
    'ZentaRounded-Bold': swapped(require('../../../assets/fonts/ZentaRounded-Bold.ttf')),
  };
  fireAndForget(() => loadAsync(fonts), 'The fonts could not be loaded');
}
