import { Badge } from '#app/design-system/notices/Badge';
import { Icon, type IconName, Image, type ImageName, Row } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { RemoteImage } from '#app/phone/drawing/remoteImage';

type Size = { width?: number; height?: number };

export type ModalHeadProps = {
  title?: string;
  headIconNames?: readonly IconName[];
  iconProps?: Size;
  headImageName?: ImageName;
  headImageUrl?: string;
  imageProps?: Size & { size?: number };
  badge?: string;
  badgeColor?: string;
  badgeLarge?: boolean;
};

/** The content above the title of a card. */
export function ModalHead(props: ModalHeadProps) {
  const { title, headIconNames, iconProps, headImageName, headImageUrl, imageProps, badge } = props;
  const { common, primary, secondary } = useTheme().colors;

  const pictureSize = (standard: number) => ({
    width: imageProps?.size ?? imageProps?.width ?? standard,
    height: imageProps?.size ?? imageProps?.height ?? standard,
  });

  return (
    <Head>
      {headIconNames?.length ? (
        <Row centeredAlign centeredContent wrapped>
          {headIconNames.map((name, index) => (
            <Icon
              key={index}
              name={name}
              size={title ? 48 : 78}
              color={primary.main}
              fill={secondary.main}
              {...iconProps}
            />
          ))}
        </Row>
      ) : null}
      {headImageName ? <Image name={headImageName} {...pictureSize(130)} /> : null}
      {headImageUrl ? <RemoteImage alt="" uri={headImageUrl} style={pictureSize(50)} /> : null}
      {badge ? (
        <Badge
          uppercase
          label={badge}
          large={props.badgeLarge}
          color={common.white}
          backgroundColor={props.badgeColor}
        />
      ) : null}
    </Head>
  );
}

const Head = styled.View`
  align-self: stretch;
  align-items: center;
  row-gap: ${activeTheme.spaces.xxs}px;
`;
