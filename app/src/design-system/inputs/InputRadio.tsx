import { Fragment, useState } from 'react';
import { type HostInstance, type StyleProp, type Text, type TextStyle, View } from 'react-native';
import type { AccessibleRef } from '#app/design-system/accessibility/focus';
import { onKeys } from '#app/design-system/accessibility/keyboard';
import { withPause } from '#app/design-system/accessibility/spoken';
import { type FieldBinding, useFieldManager } from '#app/design-system/form/useFieldManager';
import { Dividers, Label } from '#app/design-system/primitives';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { OverlaidFieldError } from './FieldError';
import { RadioSegment } from './RadioSegment';

type Props<Key> = {
  options: readonly { key: Key; label: string; detail?: string }[];
  selectedKey?: Key | null;
  onSelect?(key: Key): void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  requiredLabel?: boolean;
  errorMessage?: string;
  disabled?: boolean;
  optionWidth?: number;
  isDisplayEllispsis?: boolean;
  /** The label; without one, the bar. */
  accessibleRef?: AccessibleRef<HostInstance>;
};

/** Bound to a form by `fieldPath`, or controlled by `selectedKey` and `onSelect`. */
export function InputRadio<Key>({ fieldPath, ...props }: Props<Key> & Partial<FieldBinding<Key>>) {
  return fieldPath ? <FormRadio {...props} fieldPath={fieldPath} /> : <RadioGroup {...props} />;
}

function FormRadio<Key>({ fieldPath, onError, ...props }: Props<Key> & FieldBinding<Key>) {
  const field = useFieldManager(fieldPath, onError, props.accessibleRef);

  return (
    <RadioGroup
      {...props}
      accessibleRef={field.accessibleRef}
      errorMessage={props.errorMessage || field.errorMessage}
      selectedKey={field.value}
      onSelect={field.setValue}
    />
  );
}

function RadioGroup<Key>(props: Props<Key>) {
  const { options, label, errorMessage, disabled, optionWidth, accessibleRef, onSelect } = props;
  const [segments] = useState(() => new Map<number, View | null>());
  const selected = options.findIndex(option => option.key === props.selectedKey);
  const spokenLabel = withPause(label, errorMessage);
  // Side by side, large words would break in the middle.
  const isStacked = useIsLargeType();
  const tabStop = Math.max(selected, 0);

  const move = (step: number) => {
    const next = (tabStop + step + options.length) % options.length;
    const option = options[next];
    if (disabled || !option) return;
    segments.get(next)?.focus();
    onSelect?.(option.key);
  };
  const [forward, back] = [() => move(1), () => move(-1)];

  return (
    <View role="radiogroup" aria-label={spokenLabel || undefined} style={!!errorMessage && RAISED}>
      {label ? (
        <Label
          accessible
          accessibilityLabel={spokenLabel}
          accessibleRef={accessibleRef as AccessibleRef<Text>}
          requiredLabel={props.requiredLabel}
          labelStyle={props.labelStyle}
        >
          {label}
        </Label>
      ) : null}
      <View>
        <Bar
          ref={label ? undefined : (accessibleRef as AccessibleRef)}
          {...onKeys({ ArrowRight: forward, ArrowDown: forward, ArrowLeft: back, ArrowUp: back })}
          $hasDetail={!!options[0]?.detail}
          $hasError={!!errorMessage}
          $isFitted={isStacked ? false : optionWidth !== undefined}
          style={isStacked ? { flexDirection: 'column' } : undefined}
        >
          {options.map(({ key, ...option }, index) => (
            <Fragment key={String(key)}>
              {index > 0 && !isStacked ? (
                <Separator>
                  <Rule />
                </Separator>
              ) : null}
              <RadioSegment
                {...option}
                ref={segment => void segments.set(index, segment)}
                testID={`option${index}`}
                groupLabel={label}
                position={index === 0 ? 'left' : index === options.length - 1 ? 'right' : 'middle'}
                width={optionWidth}
                isStacked={isStacked}
                isSelected={index === selected}
                isTabStop={index === tabStop}
                isOneLine={props.isDisplayEllispsis}
                hasError={!!errorMessage}
                disabled={disabled}
                onPress={() => onSelect?.(key)}
              />
            </Fragment>
          ))}
        </Bar>
        <OverlaidFieldError message={errorMessage} />
      </View>
    </View>
  );
}

const RAISED = { zIndex: zIndex.elevated };

const Bar = styled.View<{ $hasDetail: boolean; $hasError: boolean; $isFitted: boolean }>`
  flex-direction: row;
  min-height: ${({ $hasDetail }) => ($hasDetail ? 58 : 48)}px;
  overflow: hidden;
  border-radius: 6px;
  background-color: ${activeTheme.colors.common.white};
  ${({ $isFitted }) => ($isFitted ? 'align-self: flex-start; max-width: 100%;' : 'width: 100%;')}
  ${({ theme, $hasError }) => $hasError && `border: 1px solid ${theme.colors.state.error.dark};`}
`;

const Separator = styled.View`
  justify-content: center;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${activeTheme.colors.grey.light};
`;

const Rule = styled(Dividers.Vertical)`
  height: 40px;
  margin-vertical: 5px;
`;
