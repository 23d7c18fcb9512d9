import { useCallback, useState } from 'react';
import { View } from 'react-native';
import type { Path } from '#app/design-system/form/paths';
import { InputRadio } from '#app/design-system/inputs/InputRadio';
import { InputText, type InputTextProps } from '#app/design-system/inputs/InputText/InputText';
import { Tooltip } from '#app/design-system/notices/Tooltip';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { Customer } from './contactValues';

type CivilityProps = {
  fieldPath: Path<Customer['gender'] | undefined>;
  isChild?: boolean;
  disabled?: boolean;
};

export function CivilityField({ isChild, ...props }: CivilityProps) {
  const { t } = useIntl();
  const options = [
    { key: 'F', label: t(isChild ? 'common.girl' : 'common.madam') },
    { key: 'M', label: t(isChild ? 'common.boy' : 'common.mister') },
  ] as const;

  return (
    <InputRadio<Customer['gender']>
      requiredLabel
      label={t('common.civility')}
      options={options}
      {...props}
    />
  );
}

export function NameField({ name, ...props }: InputTextProps & { name: 'firstName' | 'lastName' }) {
  const { label, placeholder } = useIntl().t(`form.${name}`);

  return (
    <InputText
      requiredLabel
      autoTrimOnBlur
      autoCapitalize="words"
      autoCorrect={false}
      label={label}
      placeholder={placeholder}
      {...props}
    />
  );
}

export function BirthdateField(props: InputTextProps) {
  const { label, placeholder, hint } = useIntl().t('form.birthdate');

  return (
    <InputText
      requiredLabel
      mask="date"
      label={label}
      placeholder={placeholder}
      accessibilityHint={hint}
      {...props}
    />
  );
}

type PhoneProps = InputTextProps & { tooltipTop?: number };

/** Its tooltip opens upwards by default: an accordion cuts off what hangs below its last field. */
export function PhoneField({ tooltipTop = -150, ...props }: PhoneProps) {
  const { t } = useIntl();
  const { label, placeholder, hint } = t('form.phoneNumber');
  const [isExplained, setExplained] = useState(false);
  const closeTooltip = useCallback(() => setExplained(false), []);

  return (
    <View style={isExplained ? ABOVE_OTHER_FIELDS : undefined}>
      <InputText
        mask="phone"
        label={label}
        placeholder={placeholder}
        accessibilityHint={hint}
        isInfoVisible={!isExplained}
        onPressInfo={() => setExplained(true)}
        {...props}
      />
      {isExplained ? (
        <Tooltip
          resetLeft
          top={tooltipTop}
          width={100}
          messages={t('common.warning.phone.formats')}
          onClose={closeTooltip}
        />
      ) : null}
    </View>
  );
}

const ABOVE_OTHER_FIELDS = { zIndex: zIndex.stratospheric };

/** Leaves room under each field, the last one too, for the error that hangs there. */
export const Fields = styled.View`
  gap: ${activeTheme.spaces.s}px;
  padding-bottom: ${activeTheme.spaces.s}px;
`;
