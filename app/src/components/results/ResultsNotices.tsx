import type { APITypes } from '@zenta/core';
import { HTML } from '#app/design-system/html/HTML';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { RemoteImage } from '#app/phone/drawing/remoteImage';

export type ResBanner = Pick<APITypes.Service, 'resBannerTxt' | 'resBannerImg'>;

export function ResaleBanner({ resBannerTxt: text, resBannerImg: picture }: ResBanner) {
  const { primary } = useTheme().colors;
  if (!text?.content) return null;

  return (
    <Notice>
      <Heading centeredAlign>
        {picture?.content ? <RemoteImage alt="" uri={picture.content} style={PICTURE} /> : null}
        <Title weight="medium" color={primary.main}>
          {text.title}
        </Title>
      </Heading>
      <NoticeText html={text.content} />
    </Notice>
  );
}

export function TravelNotice({ html }: { html: string }) {
  return (
    <Notice badgeType="warning" size="s">
      <NoticeText html={html} />
    </Notice>
  );
}

function NoticeText({ html }: { html: string }) {
  const { colors, font } = useTheme();
  const link = { color: colors.grey.darker, fontSize: font.size.s };
  return <HTML source={{ html }} tagsStyles={{ a: link }} />;
}

const PICTURE = { width: 16, height: 16 };

const Notice = styled(BadgeText)`
  min-height: 40px;
  padding: ${activeTheme.spaces.xxs}px 12px;
`;

const Heading = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Title = styled(Text)`
  flex: 1;
`;
