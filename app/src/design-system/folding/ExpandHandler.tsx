import { withPause } from '#app/design-system/accessibility/spoken';
import { Link } from '#app/design-system/links/Link';
import { Box, Icon, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { AnimatedArrow } from './AnimatedArrow';
import { useFoldTexts } from './useFoldTexts';

export type HandlerPosition = 'bottom' | 'top' | 'topLeft' | 'topRight';

export type HandlerLook = {
  /** What the box is about. Only spoken, to tell the handlers of a list apart. */
  subject?: string;
  openLabel?: string;
  closeLabel?: string;
  /** A small arrow beside the label, in place of the handle under it. */
  rightArrow?: boolean;
  /** A plain box in place of a card. */
  noBlock?: boolean;
  arrowAndLabelColor?: string;
};

type Props = HandlerLook & { position: HandlerPosition; isOpen: boolean; onPress(): void };

export function ExpandHandler({ onPress, ...props }: Props) {
  const label = props.isOpen ? props.closeLabel : props.openLabel;
  const { state, cta } = useFoldTexts(props.isOpen);

  return (
    <Handler
      role="button"
      aria-expanded={props.isOpen}
      accessibilityLabel={withPause(label, props.subject, state, cta)}
      noFeedback
      hitSlop={12}
      onPress={onPress}
      $isAtRight={props.position === 'topRight'}
    >
      <Face {...props} label={label} />
    </Handler>
  );
}

function Face(props: Omit<Props, 'onPress'> & { label?: string }) {
  const { label, position, isOpen, rightArrow, noBlock, arrowAndLabelColor: tint } = props;
  const { grey, primary } = useTheme().colors;

  const isInCorner = position === 'topLeft' || position === 'topRight';
  const labelColor = isInCorner && tint ? tint : grey.darker;
  const arrowColor = tint ?? (noBlock ? grey.darker : primary.main);
  const arrow = <AnimatedArrow animate={isOpen} size={8} color={arrowColor} />;

  if (position === 'topLeft')
    return (
      <Row centeredAlign marginLeft="xs">
        <Box marginRight="xxs">{arrow}</Box>
        <Text size="s" color={labelColor} style={SHRINKING}>
          {label}
        </Text>
      </Row>
    );

  if (isInCorner || rightArrow)
    return (
      <Row centeredAlign centeredContent>
        <Link size="s" color={labelColor} style={SHRINKING}>
          {label}
        </Link>
        <Box marginLeft="xxxs">{arrow}</Box>
      </Row>
    );

  return (
    <Column marginTop="xxs">
      {label ? (
        <Link centered color={labelColor}>
          {label}
        </Link>
      ) : null}
      <Icon name={isOpen ? 'handlerUp24' : 'handlerDown24'} size={24} color={grey.light} />
    </Column>
  );
}

const SHRINKING = { flexShrink: 1 };

const Handler = styled(Touchable)<{ $isAtRight: boolean }>`
  flex-shrink: 1;
  ${({ $isAtRight }) => $isAtRight && 'margin-left: auto;'}
`;

const Column = styled(Box)`
  align-items: center;
`;
