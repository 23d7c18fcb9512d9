import type { ImageStyle, StyleProp } from 'react-native';

/** An image from a URL, SVG included. It is scaled to fit its style, without cropping. */
export type RemoteImageProps = {
  uri: string;
  alt: string;
  style: StyleProp<ImageStyle>;
  onLoad?(naturalSize: { width: number; height: number }): void;
};
