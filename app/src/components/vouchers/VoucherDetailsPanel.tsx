import { withPause } from '#app/design-system/accessibility/spoken';
import { Button } from '#app/design-system/buttons/Button';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { AMOUNT_PANEL_SIZE } from './VoucherAmountPanel';
import type { VoucherDetails } from './voucherCardModel';

type Props = VoucherDetails & { code: string; disabled?: boolean; onHeight(height: number): void };

export function VoucherDetailsPanel({ title, content, amountContent, button, ...props }: Props) {
  const { disabled, onHeight } = props;
  const { common, grey, primary, state } = useTheme().colors;

  return (
    <Panel
      style={{ backgroundColor: disabled ? grey.darkBackground : common.white }}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Pill style={{ backgroundColor: disabled ? state.disabled.background : primary.light }}>
        <Text size="s" weight="medium" color={disabled ? grey.dark : primary.main}>
          {title}
        </Text>
      </Pill>
      {content ? (
        <Text size="s" color={grey.darker}>
          {content}
        </Text>
      ) : null}
      {amountContent ? (
        <InitialValue>
          <Text size="s" weight="medium" color={grey.darker}>
            {amountContent}
          </Text>
        </InitialValue>
      ) : null}
      {button ? (
        <Button
          small
          label={button.name}
          accessibilityLabel={withPause(button.name, props.code)}
          loading={button.isLoading}
          disabled={disabled}
          onPress={button.onPress}
        />
      ) : null}
    </Panel>
  );
}

const Panel = styled.View`
  flex: 1;
  min-height: ${AMOUNT_PANEL_SIZE}px;
  align-items: flex-start;
  justify-content: center;
  gap: ${activeTheme.spaces.xxs}px;
  padding: ${activeTheme.spaces.xs}px;
  border-top-right-radius: 12px;
  border-bottom-right-radius: 12px;
`;

const Pill = styled.View`
  max-width: 100%;
  padding: ${activeTheme.spaces.xxxs}px ${activeTheme.spaces.xxs}px;
  border-radius: 12px;
`;

const InitialValue = styled(Pill)`
  border: 1.5px solid ${activeTheme.colors.state.disabled.background};
  border-radius: 6px;
`;
