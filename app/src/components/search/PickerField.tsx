import {
  InputTextField,
  type InputTextFieldProps,
} from '#app/design-system/inputs/InputText/InputTextField';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type PickerFieldProps = InputTextFieldProps & { isLocked?: boolean };

/** A field that shows a choice, and opens a picker to change it. */
export function PickerField({ isLocked, value, ...props }: PickerFieldProps) {
  const { t } = useIntl();
  const { grey, primary } = useTheme().colors;

  return (
    <InputTextField
      clickable
      value={value}
      disabled={isLocked}
      editable={!isLocked}
      leftIconColor={value && !isLocked ? primary.dark : grey.darker}
      accessibilityHint={t(value ? 'common.cta.update' : 'common.cta.select')}
      {...props}
    />
  );
}
