import { useEffect } from 'react';
import { Icon, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme, zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { systemBars } from '#app/phone/window/systemBars';

type Props = {
  messages: string | readonly string[];
  /** In percent of the parent's height. */
  top?: number;
  /** In percent of the parent's width. */
  width?: number;
  resetLeft?: boolean;
  hasNegativeLeftMargin?: boolean;
  /** Must keep its identity: a new one dismisses the keyboard again. */
  onClose(): void;
};

export function Tooltip(props: Props) {
  const { messages, top = 0, width = 105, resetLeft, hasNegativeLeftMargin, onClose } = props;
  const { t } = useIntl();
  const { colors } = useTheme();
  const left = resetLeft ? 0 : hasNegativeLeftMargin ? -2.5 : 2;

  useEffect(() => {
    systemBars.dismissKeyboard();
    return systemBars.onKeyboard(change => change === 'willShow' && onClose());
  }, [onClose]);

  return (
    <Layer style={{ top: `${top}%`, left: `${left}%`, width: `${width}%` }}>
      <Tab role="button" accessibilityLabel={t('common.cta.close')} onPress={() => onClose()}>
        <Icon name="cross16" color={colors.common.white} />
      </Tab>
      <RaisedBubble role="status" tabIndex={-1} noFeedback onPress={() => onClose()}>
        {[messages].flat().map((message, index) => (
          <Text key={index}>{message}</Text>
        ))}
      </RaisedBubble>
    </Layer>
  );
}

const Layer = styled.View`
  position: absolute;
  z-index: ${zIndex.stratospheric};
  pointer-events: box-none;
`;

const Tab = styled(Touchable)`
  align-self: flex-end;
  width: 32px;
  height: 32px;
  padding: ${activeTheme.spaces.xxs}px;
  border-radius: 12px 12px 0 0;
  background-color: ${activeTheme.colors.secondary.main};
`;

const Bubble = styled(Touchable)`
  row-gap: ${activeTheme.spaces.xxs}px;
  padding: ${activeTheme.spaces.xs}px;
  border: 1px solid ${activeTheme.colors.secondary.main};
  border-radius: 12px 0 12px 12px;
  background-color: ${activeTheme.colors.common.white};
`;

const RaisedBubble = shadowed(Bubble, 'strong');
