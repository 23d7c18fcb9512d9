import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { AccessibleRef } from '#app/design-system/accessibility/focus';
import { withPause } from '#app/design-system/accessibility/spoken';
import { type FieldBinding, useFieldManager } from '#app/design-system/form/useFieldManager';
import { Checkbox, Icon, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useTextScale } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import { FieldError } from './FieldError';

type Props = {
  checked?: boolean;
  onCheck?(checked: boolean): void;
  text?: string;
  label?: ReactNode;
  boldLabel?: boolean;
  /** Ends the label, in `highlightColor` while the box is ticked. */
  highlight?: ReactNode;
  highlightColor?: string;
  isAlwaysHighlighted?: boolean;
  children?: ReactNode | ((checked: boolean) => ReactNode);
  onPressInfo?(): void;
  errorMessage?: string;
  errorStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  accessibleRef?: AccessibleRef;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** A screen reader's double tap ticks the box, and does not follow a link in its text. */
  ignoreNestedAccessibilityElement?: boolean;
  checkboxTopAligned?: boolean;
  testID?: string;
};

/** Bound to a form by `fieldPath`, or controlled by `checked` and `onCheck`. */
export function InputCheckbox({ fieldPath, ...props }: Props & Partial<FieldBinding<boolean>>) {
  return fieldPath ? <FormCheckbox {...props} fieldPath={fieldPath} /> : <CheckboxRow {...props} />;
}

function FormCheckbox({ fieldPath, onError, ...props }: Props & FieldBinding<boolean>) {
  const field = useFieldManager(fieldPath, onError, props.accessibleRef);

  return (
    <CheckboxRow
      {...props}
      accessibleRef={field.accessibleRef}
      errorMessage={props.errorMessage || field.errorMessage}
      checked={!!field.value}
      onCheck={checked => {
        props.onCheck?.(checked);
        field.setValue(checked);
      }}
    />
  );
}

function CheckboxRow(props: Props) {
  const { checked = false, disabled, errorMessage, checkboxTopAligned = true } = props;
  const spokenLabel = useSpokenLabel(props);
  // The box is aligned with the first line, whatever its height.
  const lineOffset = Math.max((LINE_HEIGHT * useTextScale() - 24) / 2, 0);
  const toggle = () => props.onCheck?.(!checked);

  const press = { noFeedback: true, disabled, onPress: toggle };
  const control = {
    ref: props.accessibleRef,
    testID: props.testID ?? 'input-checkbox',
    role: 'checkbox',
    'aria-checked': checked,
    'aria-label': spokenLabel,
  } as const;
  // A browser's screen reader finds no link inside a check box, so there the box alone is the control.
  const isBoxAlone = isBrowser && props.ignoreNestedAccessibilityElement;
  const box = (
    <Checkbox
      checked={checked}
      disabled={disabled}
      error={!!errorMessage}
      style={{ marginTop: checkboxTopAligned ? lineOffset : 0 }}
    />
  );

  return (
    <View style={WHOLE}>
      <Row>
        <Choice
          {...press}
          {...(isBoxAlone ? { tabIndex: -1 } : control)}
          {...(props.ignoreNestedAccessibilityElement && {
            accessibilityActions: [{ name: 'activate' }],
            onAccessibilityAction: () => disabled || toggle(),
          })}
          $isTopAligned={checkboxTopAligned}
        >
          {isBoxAlone ? (
            <Touchable {...press} {...control}>
              {box}
            </Touchable>
          ) : (
            box
          )}
          <Texts $isTopAligned={checkboxTopAligned}>
            <Wording {...props} />
            {typeof props.children === 'function' ? props.children(checked) : props.children}
          </Texts>
        </Choice>
        {/* Beside the check box: no screen reader finds a button inside one. */}
        {props.onPressInfo ? (
          <InfoButton
            testID="icon-wrapper"
            role="button"
            aria-label="Information"
            hitSlop={14}
            style={{ marginTop: lineOffset }}
            onPress={props.onPressInfo}
          >
            <Icon name="info16" />
          </InfoButton>
        ) : null}
      </Row>
      <FieldError message={errorMessage} style={[UNDER_THE_ROW, props.errorStyle]} />
    </View>
  );
}

function useSpokenLabel({ accessibilityLabel, text, label, ...props }: Props) {
  const { t } = useIntl();
  return withPause(
    accessibilityLabel || text || (typeof label === 'string' && label),
    props.accessibilityHint,
    t(props.checked ? 'common.accessibility.checked' : 'common.accessibility.notChecked'),
    props.disabled && t('common.accessibility.disabled'),
    props.errorMessage,
  );
}

function Wording({ text, label, highlight, boldLabel = true, checked, disabled, ...props }: Props) {
  const { common, grey } = useTheme().colors;
  const color = disabled ? grey.dark : checked ? common.black : grey.darker;
  const highlightColor = checked || props.isAlwaysHighlighted ? props.highlightColor : grey.darker;

  return (
    <>
      {text ? (
        <Text weight={500} color={color}>
          {text}
        </Text>
      ) : null}
      {label || highlight ? (
        <Text weight={boldLabel ? 500 : 'normal'} color={color}>
          {label}
          <Text weight={500} color={highlightColor}>
            {highlight}
          </Text>
        </Text>
      ) : null}
    </>
  );
}

const LINE_HEIGHT = 19;
const WHOLE = { width: '100%' } as const;
const UNDER_THE_ROW = { alignSelf: 'flex-start', marginTop: 8 } as const;

const Choice = styled(Touchable)<{ $isTopAligned: boolean }>`
  flex: 1;
  flex-direction: row;
  align-items: ${({ $isTopAligned }) => ($isTopAligned ? 'flex-start' : 'center')};
`;

// As high as the box, so that a single line is aligned with it.
const Texts = styled.View<{ $isTopAligned: boolean }>`
  flex: 1;
  top: ${({ $isTopAligned }) => ($isTopAligned ? 0 : 3)}px;
  min-height: 24px;
  justify-content: ${({ $isTopAligned }) => ($isTopAligned ? 'center' : 'flex-start')};
  margin-left: ${activeTheme.spaces.xs}px;
`;

const InfoButton = styled(Touchable)`
  height: 24px;
  justify-content: center;
  margin-left: 4px;
`;
