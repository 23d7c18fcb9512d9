import { Box, type BoxProps, Dividers, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

type Props = BoxProps & { label?: string; price?: number };

export function CartTotalLine({ label, price, ...box }: Props) {
  const { l } = useIntl();
  const { secondary } = useTheme().colors;
  // In large type the label would take a third of the sheet.
  const labelFont = useCappedSize('l');

  return (
    <Box {...box}>
      <Dividers.Horizontal />
      <Row accessible centeredAlign marginVertical="xs">
        {label ? (
          <Label weight={500} style={labelFont}>
            {label}
          </Label>
        ) : null}
        {price === undefined ? null : (
          <Price size="l" weight={500} color={secondary.dark}>
            {l('currency', price)}
          </Price>
        )}
      </Row>
    </Box>
  );
}

const Label = styled(Text)`
  flex-shrink: 1;
  margin-right: 30px;
`;

const Price = styled(Text)`
  flex-shrink: 0;
  margin-left: auto;
`;
