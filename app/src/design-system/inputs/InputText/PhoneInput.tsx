import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { Path, Svg } from '#app/phone/drawing/svg';
import { Sheet } from '../Sheet';
import { type CountryCode, countryName, dialCodeOf, flagOf } from './countries';
import { CountryPicker } from './CountryPicker';
import { hinted, NativeInput, type NativeInputProps } from './NativeInput';
import { countryOf, shownNumber, storedNumber } from './phoneNumber';
import { useKeptCaret } from './useKeptCaret';

export default function PhoneInput({ value = '', onChangeText, ...props }: NativeInputProps) {
  const { t, getCurrentLocale } = useIntl();
  const flag = useRef<View>(null);
  const [chosen, setChosen] = useState<CountryCode>('FR');
  const [isPicking, setIsPicking] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const country = countryOf(value, chosen);
  const isLocked = props.editable === false;
  const flagLabel = t('common.accessibility.chooseCountry', {
    country: countryName(country, getCurrentLocale()),
  });

  // The dial code is prefilled, but alone it is not a number: the field's value stays empty.
  const start = isFocused && !isLocked ? dialCodeOf(country) : '';
  const change = (typed: string) => {
    const number = storedNumber(typed, country);
    const dialled = countryOf(number, country);
    setChosen(dialled);
    onChangeText?.(number === dialCodeOf(dialled) ? '' : number);
  };

  const choose = (code: CountryCode) => {
    setIsPicking(false);
    setChosen(code);
    if (code !== country) onChangeText?.('');
  };

  return (
    <>
      <Flag
        ref={flag}
        role="button"
        aria-label={flagLabel}
        disabled={isLocked}
        onPress={() => setIsPicking(true)}
      >
        <Text style={FLAG_SIZE} allowFontScaling={false}>
          {flagOf(country)}
        </Text>
        <PhoneDropDown />
      </Flag>
      <PhoneNumberInput
        keyboardType="phone-pad"
        autoComplete="tel"
        {...useKeptCaret(typed => shownNumber(storedNumber(typed, country), country))}
        {...props}
        {...hinted(props, t('common.accessibility.expectedPhoneFormat'))}
        value={value ? shownNumber(value, country) : start}
        onChangeText={change}
        onFocus={event => {
          setIsFocused(true);
          props.onFocus?.(event);
        }}
        onBlur={event => {
          setIsFocused(false);
          props.onBlur?.(event);
        }}
      />
      <Sheet isOpen={isPicking} name={flagLabel} opener={flag} onClose={() => setIsPicking(false)}>
        <CountryPicker selected={country} onChoose={choose} />
      </Sheet>
    </>
  );
}

function PhoneDropDown() {
  return (
    <Svg aria-hidden width={8} height={8} viewBox="0 0 8 8">
      <Path d="M0 2h8L4 7z" fill={useTheme().colors.grey.darker} />
    </Svg>
  );
}

const FLAG_SIZE = { fontSize: 18 };

// It extends over the frame's padding, for a larger touch area. The arrow begins at 47 px.
const Flag = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: stretch;
  justify-content: space-between;
  width: 55px;
  margin-left: -15px;
  padding-left: 15px;
`;

const PhoneNumberInput = styled(NativeInput)`
  padding-left: 10px;
`;
