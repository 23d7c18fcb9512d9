import type { ImageStyle, StyleProp } from 'react-native';

/** A picture from an address, SVG too. It is shown whole, as large as its style allows. */
export type RemoteImageProps = {
  uri: string;
  alt: string;
  style: StyleProp<ImageStyle>;
  onLoad?(naturalSize: { width: number; height: number }): void;
};
