import { FontDisplay, useFonts } from 'expo-font';
import { isBrowser } from '../../phone/platform';
import { fontFamilies } from './typeface';

const swapped = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/**
 * Loads the typeface, and says whether texts may be drawn. A browser never waits: it swaps the face
 * in. A phone would keep the wrong one, so it waits the moment that its own files take to be read.
 */
export function useTypeface() {
  const [light, normal, medium, bold] = fontFamilies;
  const [isLoaded, error] = useFonts({
    [light]: swapped(require('@expo-google-fonts/nunito/300Light/Nunito_300Light.ttf')),
    [normal]: swapped(require('@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf')),
    [medium]: swapped(require('@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf')),
    [bold]: swapped(require('@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf')),
  });

  return isBrowser || isLoaded || !!error;
}
