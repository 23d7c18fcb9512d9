import { fireAndForget } from '#app/phone/fireAndForget';

/** Nothing waits for this: texts are drawn in the system's font until ours has arrived. */
export function loadFonts() {
  const addresses: Record<string, string> = {
    'ZentaRounded-Light': require('../../../assets/fonts/ZentaRounded-Light.ttf'),
    'ZentaRounded-Book': require('../../../assets/fonts/ZentaRounded-Book.ttf'),
    'ZentaRounded-Medium': require('../../../assets/fonts/ZentaRounded-Medium.ttf'),
    'ZentaRounded-Bold': require('../../../assets/fonts/ZentaRounded-Bold.ttf'),
  };

  for (const [family, address] of Object.entries(addresses)) {
    const font = new FontFace(family, `url("${address}")`, { display: 'swap' });
    document.fonts.add(font);
    fireAndForget(() => font.load(), 'A font could not be loaded');
  }
}
