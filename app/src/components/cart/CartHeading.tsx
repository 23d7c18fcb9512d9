import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import { DEFAULT_HANDLER_HEIGHT, getHandlerHeight } from '#app/design-system/sheet/sheetGeometry';
import styled, { _private, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { isOpened: boolean; background: string; total?: { label: string; price: number } };

/** The handle of the cart. Its height is fixed, so its texts do not grow. */
export function CartHeading({ isOpened, background, total }: Props) {
  const { t, l } = useIntl();
  const { grey, secondary } = useTheme().colors;
  const height = getHandlerHeight(isOpened, DEFAULT_HANDLER_HEIGHT);
  const shown = isOpened ? undefined : total;

  return (
    <Frame paddingHorizontal="xs" style={{ height, backgroundColor: background }}>
      <Icon name={isOpened ? 'handlerDown24' : 'handlerUp24'} size={24} color={grey.light} />
      <Line style={{ justifyContent: shown ? 'space-between' : 'center' }}>
        <CallToAction weight="bold" color={grey.darker}>
          {t(isOpened ? 'cartHandler.cta.opened' : 'cartHandler.cta.closed')}
        </CallToAction>
        {shown ? (
          <Total>
            <TotalLabel>{shown.label}</TotalLabel>
            <Fixed size="l" weight={500} color={secondary.main}>
              {l('currency', shown.price)}
            </Fixed>
          </Total>
        ) : null}
      </Line>
    </Frame>
  );
}

const Frame = styled(Box)`
  align-items: center;
`;

const Line = styled(Row)`
  align-self: stretch;
  align-items: baseline;
  column-gap: 8px;
`;

const Fixed = styled(Text).attrs({ allowFontScaling: false })`
  font-size: ${({ size = 'm' }) => _private.privateDefaultTheme.font.size[size]}px;
`;

const CallToAction = styled(Fixed)`
  text-decoration-line: underline;
`;

const Total = styled(Row)`
  flex-shrink: 1;
  align-items: baseline;
  max-width: 75%;
  column-gap: 4px;
`;

const TotalLabel = styled(Fixed)`
  flex-shrink: 1;
  text-align: right;
`;
