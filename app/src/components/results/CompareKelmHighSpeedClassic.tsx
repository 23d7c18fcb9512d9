import { Box } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { OfferInfo } from '#app/design-system/travel/OfferInfo';
import { useIntl } from '#app/intl';

export function CompareKelmHighSpeedClassic() {
  const { t } = useIntl();

  return (
    <>
      <OfferInfo
        offer="classic-speed"
        name={t('compareServiceType.classicSpeedName')}
        description={t('compareServiceType.classicSpeedDescription')}
        image="classicSpeedTrain"
        itemsDescriptionKeys={['newDestinations', 'fixedPrice', 'fourtyDaysInAdvance']}
        itemDescriptionIcons={['destinationHalf24', 'euro24', 'date24']}
      />
      <Separator marginVertical="xs" />
      <OfferInfo
        offer="high-speed"
        name={t('compareServiceType.highSpeedName')}
        description={t('compareServiceType.highSpeedDescription')}
        image="zentaTrainWithFloors75"
        itemsDescriptionKeys={['fastTravel', 'nineMonthsInAdvance', 'chooseSeat']}
        itemDescriptionIcons={['time24', 'date24', 'seat24']}
      />
    </>
  );
}

const Separator = styled(Box)`
  height: 1px;
  opacity: 0.2;
  background-color: ${activeTheme.colors.common.black};
`;
