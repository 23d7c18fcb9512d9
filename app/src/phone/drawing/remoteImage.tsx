import { Image } from 'expo-image';
import type { RemoteImageProps } from './remoteImage.types';

export function RemoteImage({ uri, onLoad, ...props }: RemoteImageProps) {
  return (
    <Image {...props} source={uri} contentFit="contain" onLoad={({ source }) => onLoad?.(source)} />
  );
}
