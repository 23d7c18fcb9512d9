import { useEffect } from 'react';
import { useFormContext } from '#app/design-system/form/Form';
import { type FieldBinding, useFieldManager } from '#app/design-system/form/useFieldManager';
import { screenReader } from '#app/phone/accessibility/screenReader';
import { InputTextField, type InputTextFieldProps } from './InputTextField';

type Binding = FieldBinding<unknown> & {
  canSubmitWithReturnKey?: boolean;
  /** The field scrolls into view even when `onError` is set. */
  forceAccessibleFocusOnError?: boolean;
};

export type InputTextProps = InputTextFieldProps & Partial<Binding>;

/** Bound to a form by `fieldPath`, or controlled by `value` and `onChangeText`. */
export function InputText({ fieldPath, ...props }: InputTextProps) {
  return fieldPath ? (
    <FormInputText {...props} fieldPath={fieldPath} />
  ) : (
    <InputTextField {...props} />
  );
}

function FormInputText({
  fieldPath,
  onError,
  canSubmitWithReturnKey,
  forceAccessibleFocusOnError,
  ...props
}: InputTextFieldProps & Binding) {
  const form = useFormContext();
  useAnnouncedError(props.errorMessage);
  const field = useFieldManager(
    fieldPath,
    onError,
    props.accessibleRef,
    forceAccessibleFocusOnError,
  );

  return (
    <InputTextField
      // A field that holds a station or a day is shown by the caller's own `value`.
      value={typeof field.value === 'string' ? field.value : undefined}
      isValid={field.isValid}
      accessibilityInputID={fieldPath._path}
      onChangeText={field.setValue}
      onSubmit={canSubmitWithReturnKey ? form.submit : undefined}
      {...props}
      accessibleRef={field.accessibleRef}
      errorMessage={props.errorMessage || field.errorMessage}
      onBlur={event => {
        field.onBlur();
        props.onBlur?.(event);
      }}
    />
  );
}

/** The caller's errors come from the back end, when the traveller has moved on. */
function useAnnouncedError(message?: string) {
  useEffect(() => {
    if (message) screenReader.announce(message);
  }, [message]);
}
