import { memo, type ReactElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { AccessibleRef } from '#app/design-system/accessibility/focus';
import { Touchable } from '#app/design-system/primitives';
import { zIndex } from '#app/design-system/styling';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { Frame, type FrameProps } from './Frame';
import { inputAccessibilityProps, inputLabel, type PressProps } from './inputAccessibilityProps';
import { type LabelProps, LabelRow } from './LabelRow';

type OwnProps = LabelProps &
  FrameProps &
  PressProps & {
    /** Half the width. */
    split?: boolean;
    blueBorderOnFocus?: boolean;
    inputWrapper?(parts: { input: ReactElement }): ReactNode;
    accessibilityInputID?: string;
  };

/** Any other property goes to the native input, and wins over the field's own settings. */
export type InputTextFieldProps = OwnProps & Omit<FieldInputProps, keyof OwnProps>;

const RestingLabelRow = memo(LabelRow);

export function InputTextField(props: InputTextFieldProps) {
  const { label, errorMessage, blueBorderOnFocus = true, inputWrapper } = props;
  const [isFocused, setIsFocused] = useState(false);
  const isButton = !!props.onPress || !!props.clickable;
  const labelId = `${props.accessibilityInputID ?? ''}.${label}`;

  const input = (
    <Frame {...props} isHighlighted={isFocused ? blueBorderOnFocus : false}>
      <FieldInput
        aria-invalid={!!errorMessage || props.error}
        aria-required={props.requiredLabel}
        {...without(props, OWN_PROPS)}
        accessibilityLabel={inputLabel(props)}
        labelId={label ? labelId : undefined}
        isInButton={isButton}
        isReadOnly={props.clickable}
        onFocusChange={setIsFocused}
      />
    </Frame>
  );
  const field = inputWrapper ? inputWrapper({ input }) : input;

  return (
    // An error overlaps whatever follows.
    <View style={[props.split ? HALF : WHOLE, !!errorMessage && RAISED]}>
      {label ? (
        <RestingLabelRow
          id={labelId}
          label={label}
          labelStyle={props.labelStyle}
          requiredLabel={props.requiredLabel}
          errorMessage={errorMessage}
          isSpoken={!props.onPress}
          isInfoVisible={props.isInfoVisible}
          onPressInfo={props.onPressInfo}
          onLabelDimensionSet={props.onLabelDimensionSet}
        />
      ) : null}
      {isButton ? (
        <Touchable
          ref={props.accessibleRef as AccessibleRef}
          testID={props.testID}
          style={ROUNDED}
          {...inputAccessibilityProps(props)}
        >
          {field}
        </Touchable>
      ) : (
        field
      )}
    </View>
  );
}

const without = <Props extends object, Name extends keyof Props>(props: Props, names: Set<Name>) =>
  Object.fromEntries(Object.entries(props).filter(([name]) => !names.has(name as Name))) as Omit<
    Props,
    Name
  >;

// The props for label, frame and button, which the native input must not get.
const OWN_PROPS = new Set([
  'label',
  'labelStyle',
  'requiredLabel',
  'isInfoVisible',
  'onPressInfo',
  'onLabelDimensionSet',
  'style',
  'error',
  'errorMessage',
  'isValid',
  'hideValidIcon',
  'leftIcon',
  'leftIconColor',
  'leftText',
  'rightIcon',
  'rightIconColor',
  'rightComponent',
  'forceAttentionIconToRight',
  'clickable',
  'disabled',
  'onPress',
  'accessibilityRole',
  'accessibilityHint',
  'aria-expanded',
  'aria-controls',
  'split',
  'blueBorderOnFocus',
  'inputWrapper',
  'accessibilityInputID',
] as const);

const WHOLE = { width: '100%' } as const;
const HALF = { width: '50%' } as const;
const RAISED = { zIndex: zIndex.elevated };
const ROUNDED = { borderRadius: 5.5 };
