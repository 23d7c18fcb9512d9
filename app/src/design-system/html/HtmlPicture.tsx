import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { RemoteImage } from '#app/phone/drawing/remoteImage';
import type { HtmlElement } from './parseHtml';

type Props = Pick<HtmlElement, 'address' | 'alt' | 'width' | 'height'> & {
  maxWidth: number;
  style: ViewStyle;
};

/** Sized as the HTML says, or else as the picture is, and never wider than its container. */
export function HtmlPicture({ address, alt = '', width, height, maxWidth, style }: Props) {
  const [natural, setNatural] = useState({ width: 1, height: 1 });
  if (!address) return null;

  const aspectRatio = width && height ? width / height : natural.width / natural.height;
  const wanted = width ?? (height ? height * aspectRatio : natural.width);

  return (
    <View style={style}>
      <RemoteImage
        uri={address}
        alt={alt}
        onLoad={size => size.height > 0 && setNatural(size)}
        style={{
          alignSelf: 'center',
          width: Math.min(wanted, maxWidth),
          maxWidth: '100%',
          aspectRatio,
        }}
      />
    </View>
  );
}
