import { Constants } from '@zenta/core';
import { HTML } from '#app/design-system/html/HTML';
import { Link } from '#app/design-system/links/Link';
import { Icon, RoundedBox, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type KelmUfrMessage = { title?: string | null; content: string };

/** For a train on which a wheelchair space is booked through customer service only. */
export function KelmUfrMessageCard({ kelmUfrMessage }: { kelmUfrMessage: KelmUfrMessage }) {
  const { t } = useIntl();
  const { colors, font } = useTheme();
  // In proportion to the theme's size, which grows with the browser's text size.
  const heading = { color: colors.secondary.dark, fontSize: (font.size.m * 16) / 14 };

  return (
    <Card>
      <Row centeredAlign>
        <Icon onLeft name="wheelChair24" size={24} color={colors.primary.main} />
        <Title size="l" weight={500}>
          {kelmUfrMessage.title}
        </Title>
      </Row>
      <HTML
        source={{ html: kelmUfrMessage.content }}
        tagsStyles={{
          h1: heading,
          h2: heading,
          h3: heading,
          h4: heading,
          p: { fontSize: font.size.m, lineHeight: (font.size.m * 18) / 14 },
        }}
      />
      <Link
        centered
        hideZentaHeader
        href={Constants.URLS.CONTACT}
        webviewTitle={t('afterSale.assistanceSelection.contactInfo')}
      >
        {t('journeyResults.contactLink')}
      </Link>
    </Card>
  );
}

const Card = styled(RoundedBox)`
  gap: ${activeTheme.spaces.xs}px;
`;

const Title = styled(Text)`
  flex: 1;
`;
