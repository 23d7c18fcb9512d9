import type { APITypes } from '@zenta/core';
import Svg, { Ellipse } from 'react-native-svg';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

type Service = APITypes.Service;

export function InitialBlock() {
  return (
    <RightAligned size="s" weight="medium">
      {useIntl().t('afterSale.journeyResults.initialService')}
    </RightAligned>
  );
}

export function VedereviroBlock({ vedereviro }: Pick<Service, 'vedereviro'>) {
  return <BasicBlock price={vedereviro.vedereviroPrices?.total} />;
}

const NO_PRICE = '-';

export function BasicBlock({
  price,
  isBestPrice,
}: Partial<Pick<Service, 'price' | 'isBestPrice'>>) {
  const { l } = useIntl();
  const { secondary } = useTheme().colors;

  return typeof price === 'number' ? (
    <Text aria-hidden size="l" weight="medium" color={isBestPrice ? secondary.main : undefined}>
      {l('currency', price)}
    </Text>
  ) : (
    <Text aria-hidden size="s">
      {NO_PRICE}
    </Text>
  );
}

const PROMO = { width: 110, height: 90 };

export function PromoBlock({ price, promoMessage }: Pick<Service, 'price' | 'promoMessage'>) {
  const { unit } = useIntl().t('number.currency.format');
  const { common, secondary } = useTheme().colors;

  return (
    <PromoPlace>
      <Corner>
        <Backdrop aria-hidden {...PROMO} viewBox="0 0 99 85" preserveAspectRatio="xMaxYMin meet">
          <Ellipse cx={58} cy={28} rx={58} ry={57} fill={secondary.main} />
        </Backdrop>
        <Pill aria-hidden>
          <Text weight="medium" color={secondary.main} style={useCappedSize('m')}>
            {typeof price === 'number' ? `${price}${unit}` : NO_PRICE}
          </Text>
        </Pill>
        <PromoMessage centered weight="bold" color={common.white} style={useCappedSize('xs')}>
          {promoMessage}
        </PromoMessage>
      </Corner>
    </PromoPlace>
  );
}

const RightAligned = styled(Text)`
  text-align: right;
`;

// Keeps the station names clear of the corner, which reaches over the card's padding.
const PromoPlace = styled.View`
  width: ${({ theme }) => PROMO.width - theme.spaces.xs}px;
`;

const Corner = styled.View`
  position: absolute;
  top: -${activeTheme.spaces.xs}px;
  right: -${activeTheme.spaces.xs}px;
  width: ${PROMO.width}px;
  height: ${PROMO.height}px;
  align-items: center;
  gap: ${activeTheme.spaces.xxxs}px;
  padding-top: ${activeTheme.spaces.xs}px;
  padding-left: ${activeTheme.spaces.xs}px;
  border-top-right-radius: 12px;
  overflow: hidden;
`;

const Backdrop = styled(Svg)`
  position: absolute;
  top: 0;
  left: 0;
`;

const Pill = styled.View`
  padding: 3px 12px;
  border-radius: 16px;
  background-color: ${activeTheme.colors.common.white};
`;

const PromoMessage = styled(Text)`
  width: 50px;
`;
