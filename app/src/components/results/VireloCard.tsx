import type { SaleTypes } from '@zenta/core';
import { CardPicture, IllustratedCard } from '#app/components/tiles/IllustratedCard';
import { Button } from '#app/design-system/buttons/Button';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useModalNavigation } from '#app/design-system/navigation';
import { Badge } from '#app/design-system/notices/Badge';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** An offer that the back end promotes above the journeys. */
export function VireloCard({ cmsData }: { cmsData: SaleTypes.VireloCmsData }) {
  const { t } = useIntl();
  const { colors } = useTheme();
  const modals = useModalNavigation();
  const { title = '', subtitle, backgroundTheme = 'primary', buttonLabel = '' } = cmsData;
  const { modalContent, modalTitle, modalImgUrl } = cmsData;
  // The name comes from a text that an editor wrote, and may name no palette entry.
  const shapeColor = colors[backgroundTheme]?.main ?? colors.primary.main;

  return (
    <IllustratedCard shapeColor={shapeColor} picture={<CardPicture address={cmsData.imgUrl} />}>
      <Body>
        {cmsData.hasNew ? (
          <Badge
            large
            uppercase
            label={t('journeySearch.vireloCard.new')}
            backgroundColor={colors.secondary.main}
          />
        ) : null}
        <SectionHeader
          title={title}
          subtitle={subtitle}
          alignedToStart
          containerStyle={NO_MARGIN}
        />
        <Foot centeredAlign wrapped>
          {cmsData.hasCo2 ? (
            <Text weight="medium" color={colors.primary.main}>
              {t('journeySearch.vireloCard.carbonQuantity')}
              <Text size="xs" weight="light" color={colors.primary.main}>
                {t('journeySearch.vireloCard.carbonLabel')}
              </Text>
            </Text>
          ) : null}
          {cmsData.hasButton ? (
            <Button
              small
              hitSlop={10}
              label={buttonLabel}
              onPress={() =>
                modals.navigate('VireloModal', { modalContent, modalTitle, modalImgUrl })
              }
            />
          ) : null}
        </Foot>
      </Body>
    </IllustratedCard>
  );
}

const NO_MARGIN = { marginBottom: 0 };

const Body = styled.View`
  align-items: flex-start;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Foot = styled(Row)`
  align-self: stretch;
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
`;
