import type { StyleProp, TextStyle } from 'react-native';
import { HTML } from '#app/design-system/html/HTML';
import { Badge } from '#app/design-system/notices/Badge';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

export type ItemTextsProps = {
  value?: string;
  valueStyle?: StyleProp<TextStyle>;
  /** Spoken before the value. */
  itemListAccessibleLabel?: string;
  selected?: boolean;
  isBold?: boolean;
  badge?: string;
  info?: string;
  infoStyle?: StyleProp<TextStyle>;
  infoHtml?: string;
  priceInfo?: string;
  /** The price is blue, not pink. */
  isColor?: boolean;
  subtitle?: string;
  onPressIconInfo?: () => void;
  small?: boolean;
  isAddPassenger?: boolean;
};

export function ItemTexts(props: ItemTextsProps) {
  const { value = '', itemListAccessibleLabel: prefix, badge, subtitle } = props;
  const { primary } = useTheme().colors;

  return (
    <Column>
      <ValueLine
        centeredAlign
        paddingRight={props.onPressIconInfo ? 's' : 0}
        $isSmall={props.small}
      >
        <Value
          weight={props.selected || props.isBold ? 500 : 'normal'}
          accessibilityLabel={prefix ? `${prefix} ${value}` : undefined}
          style={props.valueStyle}
        >
          {value}
        </Value>
        {badge ? (
          <ValueBadge
            small
            uppercase
            label={badge}
            color={primary.main}
            backgroundColor={primary.light}
          />
        ) : null}
      </ValueLine>
      <Details {...props} />
      {subtitle ? <Text size="xs">{subtitle}</Text> : null}
    </Column>
  );
}

function Details({ info, infoHtml, priceInfo, isAddPassenger, ...props }: ItemTextsProps) {
  const { grey, primary, secondary } = useTheme().colors;
  if (!info && !infoHtml && !priceInfo) return null;

  return (
    <Box marginVertical={isAddPassenger ? 'xxxs' : 'xxs'}>
      {info ? (
        <Text size="xs" color={grey.darker} style={props.infoStyle}>
          {info}
        </Text>
      ) : null}
      {infoHtml ? <HTML source={{ html: infoHtml }} tagsStyles={{ p: { margin: 0 } }} /> : null}
      {priceInfo ? (
        <Box marginTop={isAddPassenger ? 'xs' : 'xxs'}>
          <Text
            size="s"
            weight={props.isBold ? 500 : 'normal'}
            color={props.isColor ? primary.main : secondary.main}
          >
            {priceInfo}
          </Text>
        </Box>
      ) : null}
    </Box>
  );
}

const Column = styled.View`
  flex: 1;
  justify-content: center;
`;

const ValueLine = styled(Row)<{ $isSmall?: boolean }>`
  ${({ $isSmall }) => ($isSmall ? 'margin-top: -3px; margin-bottom: 7px;' : 'margin-top: 2px;')}
`;

const Value = styled(Text)`
  flex-shrink: 1;
`;

const ValueBadge = styled(Badge)`
  margin-left: 5px;
`;
