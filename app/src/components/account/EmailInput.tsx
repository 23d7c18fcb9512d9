import { InputText, type InputTextProps } from '../../design-system/inputs/InputText';
import { isXiaomiBrand } from '../../design-system/platformHelpers';

/** Password managers treat it as the user name, unless `autoComplete` says otherwise. */
export function EmailInput(props: InputTextProps) {
  return (
    <InputText
      keyboardType="email-address"
      autoComplete="username"
      autoCapitalize="none"
      autoCorrect={false}
      autoTrimOnBlur
      caretHidden={isXiaomiBrand}
      {...props}
    />
  );
}
