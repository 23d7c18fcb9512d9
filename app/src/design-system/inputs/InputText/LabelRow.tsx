import { useRef } from 'react';
import type { LayoutChangeEvent, StyleProp, TextStyle } from 'react-native';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Icon, Label, Touchable } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { isANDROID } from '#app/phone/platform';

type Size = { width: number; height: number };

export type LabelProps = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  requiredLabel?: boolean;
  isInfoVisible?: boolean;
  onPressInfo?(): void;
  /** Always the first size that was not empty, also after `labelStyle` has changed it. */
  onLabelDimensionSet?(size: Size): void;
};

type Props = LabelProps & { id: string; errorMessage?: string; isSpoken: boolean };

export function LabelRow({ id, label, errorMessage, onLabelDimensionSet, ...props }: Props) {
  const size = useRef<Size>({ width: 0, height: 0 });

  const report = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!size.current.width || !size.current.height)
      size.current = { width: layout.width, height: layout.height };
    onLabelDimensionSet?.(size.current);
  };

  return (
    <Line onLayout={onLabelDimensionSet ? report : undefined}>
      <Label
        id={id}
        testID={id}
        accessible={false}
        aria-hidden={!props.isSpoken}
        aria-label={isANDROID && errorMessage ? withPause(label, errorMessage) : undefined}
        requiredLabel={props.requiredLabel}
        labelStyle={[SHRINKING, props.labelStyle]}
      >
        {label}
      </Label>
      {props.onPressInfo && props.isInfoVisible ? (
        <InfoButton role="button" aria-label="Information" hitSlop={12} onPress={props.onPressInfo}>
          <Icon name="infoBold16" />
        </InfoButton>
      ) : null}
    </Line>
  );
}

const SHRINKING = { flexShrink: 1, minWidth: 0 };

const Line = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const InfoButton = styled(Touchable)`
  width: 20px;
  height: 20px;
  align-items: center;
  justify-content: center;
`;
