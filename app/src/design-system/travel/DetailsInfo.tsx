import type { ThemeTypes } from '@zenta/core';
import { withPause } from '#app/design-system/accessibility/spoken';
import { AccessibleView, Box, Icon, type IconName, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, type FontSize, useTheme } from '#app/design-system/styling';
import type { FontWeight } from '#app/design-system/theme/typeface';
import { useIntl } from '#app/intl';
import { JourneyReminder, type Place } from './JourneyReminder';

type Rank = 'primary' | 'secondary' | 'tertiary';
type TintedName = { name: string; color?: ThemeTypes.ColorGroup; iconName?: IconName };

/** The seats of one traveller, train by train. */
export type SeatGroup = {
  identity: string;
  seats: readonly { origin: Place; destination: Place; seat: string }[];
};

type Props = {
  label: string | TintedName;
  labelSize?: FontSize;
  count?: number;
  price?: string | { amount: number; unit?: string; weight?: FontWeight };
  emphasis?: Rank;
  priceColor?: Rank;
  subLabels?: readonly (string | SeatGroup)[];
};

export function DetailsInfo(props: Props) {
  const { label, count, price, emphasis, priceColor = 'tertiary', subLabels = [] } = props;
  const { l } = useIntl();
  const { colors } = useTheme();

  const color = emphasis === 'tertiary' ? colors.grey.darker : colors.common.black;
  const size = emphasis === 'tertiary' ? 's' : 'm';
  const times = `${count}x`;

  return (
    <AccessibleView accessible>
      <Line centeredAlign wrapped>
        {typeof label === 'string' ? (
          <Name
            accessibilityLabel={withPause(label)}
            size={props.labelSize ?? size}
            weight={emphasis === 'primary' ? 500 : 400}
            color={color}
          >
            {label}
          </Name>
        ) : (
          <TintedLabel {...label} />
        )}
        {count ? (
          <Count accessibilityLabel={`${count}`} centered size="xs" color={color}>
            {times}
          </Count>
        ) : null}
        <PriceBox>
          <Text
            size={size}
            weight={typeof price === 'object' ? price.weight : undefined}
            color={priceColor === 'tertiary' ? color : colors[priceColor].main}
          >
            {typeof price === 'object' ? l('currency', price.amount, { unit: price.unit }) : price}
          </Text>
        </PriceBox>
      </Line>
      {subLabels.filter(Boolean).map((line, index) =>
        typeof line === 'string' ? (
          <SubLine key={index} size="s" color={colors.grey.darker}>
            {line}
          </SubLine>
        ) : (
          <Seats key={index} {...line} />
        ),
      )}
    </AccessibleView>
  );
}

function TintedLabel({ name, color, iconName }: TintedName) {
  const { colors } = useTheme();

  return (
    <>
      {iconName ? <Icon name={iconName} size={24} color={colors.primary.main} onLeft /> : null}
      <Name
        accessibilityLabel={withPause(name)}
        weight={500}
        color={color ? colors[color].main : colors.grey.darker}
      >
        {name}
      </Name>
    </>
  );
}

function Seats({ identity, seats }: SeatGroup) {
  const { darker } = useTheme().colors.grey;

  return (
    <Box paddingTop="xs">
      <Text size="s" weight={500} color={darker}>
        {identity}
      </Text>
      {seats.map(({ origin, destination, seat }, index) => (
        <Box key={index} paddingTop="xxs">
          <JourneyReminder isSmall origin={origin} destination={destination} />
          <Text size="s" color={darker}>
            {seat}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

// Beside a long word in large type there is no room for the count, which then stands below.
const Line = styled(Row)`
  justify-content: flex-end;
`;

const Name = styled(Text)`
  flex: 1;
  margin-right: ${activeTheme.spaces.xxs}px;
`;

// It grows with a count of two digits, and with large text.
const Count = styled(Text)`
  flex-shrink: 0;
  min-width: 22px;
  min-height: 16px;
  margin-right: 4px;
  padding-horizontal: 2px;
  border: 1px solid ${activeTheme.colors.grey.lighter};
  border-radius: 3px;
  line-height: ${({ theme }) => theme.font.size.xs * 1.4}px;
`;

const PriceBox = styled.View`
  min-height: 19px;
  justify-content: center;
`;

const SubLine = styled(Text)`
  margin-top: 3px;
`;
