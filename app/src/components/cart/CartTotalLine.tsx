import { Box, type BoxProps } from '#app/design-system/primitives/Box';
import { Dividers } from '#app/design-system/primitives/Dividers';
import { Row } from '#app/design-system/primitives/Row';
import { Text } from '#app/design-system/primitives/Text';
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
