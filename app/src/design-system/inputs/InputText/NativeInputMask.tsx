import { useState } from 'react';
import { useIntl } from '#app/intl';
import { applyMask, InputMasks, type MaskName } from './masks';
import { hinted, NativeInput, type NativeInputProps } from './NativeInput';
import { useKeptCaret } from './useKeptCaret';

/** Shows the formatted text, and reports the value in it. */
export function NativeInputMask({
  mask: name,
  value,
  defaultValue = '',
  onChangeText,
  ...props
}: NativeInputProps & { mask: MaskName }) {
  const { t } = useIntl();
  const [ownValue, setOwnValue] = useState(defaultValue);
  const { mask, spokenFormat } = InputMasks[name];
  const format = (text: string) => applyMask(mask, text).formatted;
  const hint = spokenFormat
    ? `${t('common.accessibility.expectedFormat')} , ${t(spokenFormat)}`
    : '';

  const change = (typed: string) => {
    const { extracted } = applyMask(mask, typed);
    if (value === undefined) setOwnValue(extracted);
    onChangeText?.(extracted);
  };

  return (
    <NativeInput
      keyboardType="number-pad"
      {...useKeptCaret(format)}
      {...props}
      {...hinted(props, hint)}
      value={format(value ?? ownValue)}
      onChangeText={change}
    />
  );
}
