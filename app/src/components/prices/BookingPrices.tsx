import { Utils } from '@zenta/core';
import { Box, Dividers, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { type PricedBooking, type PriceLine, priceLines } from './priceLines';

export const useBookingPriceLines = (booking: PricedBooking) =>
  priceLines(booking, useIntl().tt, useTheme().colors);

export function BookingPrices(booking: PricedBooking) {
  const lines = useBookingPriceLines(booking);

  return (
    <Box marginTop="m">
      {lines.map(line => (
        <Line key={line.label} {...line} />
      ))}
    </Box>
  );
}

function Line(line: PriceLine) {
  const { label, labelProps = {}, wrapProps, divider, priceInfos = [] } = line;
  const { grey } = useTheme().colors;
  const { color = grey.darker, size = 's', weight, accessibilityRole } = labelProps;

  return (
    <Box marginTop={wrapProps?.marginTop} marginBottom={wrapProps?.marginBottom ?? 'xxs'}>
      {divider ? <Dividers.Horizontal marginVertical="s" /> : null}
      {/* Label and price are read as one. */}
      <Row accessible {...(accessibilityRole && HEADING)}>
        <Label color={color} size={size} weight={weight}>
          {label}
        </Label>
        <PriceText {...line} />
      </Row>
      {priceInfos.length > 0 ? (
        <Box marginTop="xxs">
          {priceInfos.map(note => (
            <Text key={note} size="xs" color={grey.darker}>
              {note}
            </Text>
          ))}
        </Box>
      ) : null}
    </Box>
  );
}

function PriceText({ price, plusSign, priceProps = {} }: PriceLine) {
  const { l } = useIntl();
  const { grey } = useTheme().colors;
  const { priceColor = grey.darker, size = 's', weight } = priceProps;
  if (Number.isNaN(price)) return null;

  const amount = Utils.price.roundPrice(price);
  const sign = plusSign && amount > 0 ? '+' : '';

  return (
    <Amount color={priceColor} size={size} weight={weight}>
      {sign + l('currency', amount)}
    </Amount>
  );
}

const HEADING = { role: 'heading', 'aria-level': 2 } as const;

const Label = styled(Text)`
  flex-grow: 1;
  flex-shrink: 1;
`;

const Amount = styled(Text)`
  flex-grow: 1;
  flex-shrink: 0;
  margin-left: ${activeTheme.spaces.xxs}px;
  text-align: right;
`;
