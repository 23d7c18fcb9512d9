import { TSUtils, Utils } from '@zenta/core';
import { lazy, Suspense } from 'react';
import type { TextInputProps } from 'react-native';
import { isANDROID } from '#app/phone/platform';
import type { MaskName } from './masks';
import { NativeInput, type NativeInputProps } from './NativeInput';
import { NativeInputMask } from './NativeInputMask';
import { useKeptCaret } from './useKeptCaret';

// It brings the names and number plans of all countries, which the first screen does not need.
const PhoneInput = lazy(async () => {
  const [module] = await Promise.all([import('./PhoneInput'), Utils.phone.load()]);
  return module;
});

export type MaskProps = {
  mask?: MaskName | 'phone';
  /** A saved card's number is shown as it is. */
  maskOptions?: { obfuscated?: boolean };
  format?:
    | 'lowercase'
    | 'uppercase'
    | 'code'
    | 'trim'
    | 'capitalize'
    | 'phone'
    | 'number'
    | 'international';
  type?: 'email';
};

export function MaskedNativeInput(allProps: NativeInputProps & MaskProps) {
  const { mask, maskOptions, format, type, maxLength, ...props } = allProps;
  // Cut here and not by the phone, which would count the characters that the format takes out.
  const formatted = (text: string) => Utils.text.autoformat(text, format).slice(0, maxLength);
  const onChangeText = (text: string) => props.onChangeText?.(formatted(text));
  const caret = useKeptCaret(formatted);

  if (!mask) {
    // Android's suggestions double the letters of a text that is changed while it is typed.
    const keyboardType = format && isANDROID ? 'visible-password' : props.keyboardType;
    const settings = { keyboardType, onChangeText, ...settingsOf(type) };
    return <NativeInput {...(format && caret)} {...props} {...settings} />;
  }

  if (maskOptions?.obfuscated && (mask === 'cardNumber' || mask === 'cardCryptogram')) {
    const value = props.value ?? '';
    return <NativeInput {...props} keyboardType="number-pad" {...{ value, onChangeText }} />;
  }

  if (mask === 'phone') {
    const { style: _style, ...phoneProps } = props;
    return (
      <Suspense>
        <PhoneInput {...phoneProps} />
      </Suspense>
    );
  }

  return <NativeInputMask {...props} mask={mask} onChangeText={onChangeText} />;
}

function settingsOf(type: MaskProps['type']): TextInputProps {
  switch (type) {
    case undefined:
      return {};
    case 'email':
      return {
        keyboardType: 'email-address',
        textContentType: 'emailAddress',
        autoComplete: 'email',
        autoCapitalize: 'none',
      };
    default:
      return TSUtils.assertNever(type);
  }
}
