import { InputText, type InputTextProps } from '#app/design-system/inputs/InputText';
import { isXiaomiBrand } from '#app/design-system/platformHelpers';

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
