import type { SyntheticEvent } from 'react';
import { unstable_createElement as createElement } from 'react-native-web';
import type { RemoteImageProps } from './remoteImage.types';

export const RemoteImage = ({ uri, alt, style, onLoad }: RemoteImageProps) =>
  createElement('img', {
    src: uri,
    alt,
    style: [{ objectFit: 'contain' }, style],
    onLoad: ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) =>
      onLoad?.({ width: image.naturalWidth, height: image.naturalHeight }),
  });
