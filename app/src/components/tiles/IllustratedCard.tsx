import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { HtmlPicture } from '#app/design-system/html/HtmlPicture';
import styled, { activeTheme, shadowed } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';

export const PICTURE_WIDTH = 70;

type Props = PropsWithChildren<{ shapeColor: string; picture: ReactNode; testID?: string }>;

/** A card for news or an offer. Its picture stands on a round shape at the left. */
export function IllustratedCard({ shapeColor, picture, testID, children }: Props) {
  return (
    <Card testID={testID}>
      {/* Large texts need the picture's room. */}
      {useIsLargeType() ? null : (
        <Side>
          <HalfEllipse style={{ backgroundColor: shapeColor }} />
          {/* In a browser a bare drawing would lie under the shape. */}
          <View>{picture}</View>
        </Side>
      )}
      <Body>{children}</Body>
    </Card>
  );
}

export const CardPicture = ({ address }: { address?: string }) => (
  <HtmlPicture address={address} width={PICTURE_WIDTH} maxWidth={PICTURE_WIDTH} style={PICTURE} />
);

const PICTURE = { width: PICTURE_WIDTH };

const Card = shadowed(styled.View`
  flex-direction: row;
  border-radius: 6px;
  background-color: ${activeTheme.colors.common.white};
`);

const Side = styled.View`
  width: 89px;
  justify-content: center;
  padding-left: 6px;
  border-top-left-radius: 6px;
  border-bottom-left-radius: 6px;
  overflow: hidden;
`;

const HalfEllipse = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: -65px;
  width: 150px;
  border-radius: 80px;
  transform: scaleY(1.5);
`;

const Body = styled.View`
  flex: 1;
  gap: ${activeTheme.spaces.xxxs}px;
  padding: 14px;
`;
