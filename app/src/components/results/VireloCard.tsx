import type { SaleTypes } from '@zenta/core';
import { Button } from '../../design-system/buttons/Button';
import { SectionHeader } from '../../design-system/headers/SectionHeader';
import { HtmlPicture } from '../../design-system/html/HtmlPicture';
import { useModalNavigation } from '../../design-system/navigation';
import { Badge } from '../../design-system/notices/Badge';
import { Row } from '../../design-system/primitives/Row';
import { Text } from '../../design-system/primitives/Text';
import styled, { activeTheme, shadowed, useTheme } from '../../design-system/styling';
import { useIntl } from '../../intl';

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
    <Card>
      <Side>
        <Oval style={{ backgroundColor: shapeColor }} />
        <HtmlPicture address={cmsData.imgUrl} maxWidth={70} style={PICTURE} />
      </Side>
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
    </Card>
  );
}

const PICTURE = { width: 70 };
const NO_MARGIN = { marginBottom: 0 };

const Card = shadowed(styled.View`
  flex-direction: row;
  border-radius: 6px;
  background-color: ${activeTheme.colors.common.white};
`);

const Side = styled.View`
  width: 89px;
  justify-content: center;
  padding-left: ${activeTheme.spaces.xxxs}px;
  border-top-left-radius: 6px;
  border-bottom-left-radius: 6px;
  overflow: hidden;
`;

const Oval = styled.View`
  position: absolute;
  top: -20%;
  right: 0;
  bottom: -20%;
  width: 178px;
  border-radius: 178px;
`;

const Body = styled.View`
  flex: 1;
  align-items: flex-start;
  gap: ${activeTheme.spaces.xxs}px;
  padding: 12px;
`;

const Foot = styled(Row)`
  align-self: stretch;
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
`;
