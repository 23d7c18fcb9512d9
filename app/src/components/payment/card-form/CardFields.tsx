import { Utils } from '@zenta/core';
import dayjs from 'dayjs';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useFieldPaths } from '#app/design-system/form/Form';
import { useField } from '#app/design-system/form/useField';
import { InputText } from '#app/design-system/inputs/InputText';
import { useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { endOfCardNumber } from '../cardChoices';
import type { CardValues } from './cardValues';
import type { CardFieldChain } from './useCardFieldChain';
import { useLabelDimensions } from './useLabelDimensions';

type Props = {
  /** Number and expiry are those of a saved card. */
  isLocked: boolean;
  chain: CardFieldChain;
  numberError?: string;
  onNumberChange(cardNumber: string): void;
  /** The return key of the last field. */
  onSubmit(): void;
  /** Shown under the number. */
  children: ReactNode;
};

export function CardFields({ isLocked, chain, ...props }: Props) {
  const { t } = useIntl();
  const texts = t('payment.creditCardForm');
  const { spaces } = useTheme();
  const paths = useFieldPaths<CardValues>();
  const { maxLabelsHeight, onLabelDimensionSet } = useLabelDimensions();
  const isStacked = useIsLargeType();
  const cardNumber = useField(paths.cardNumber).value;
  useNumberReports(cardNumber, !isLocked, props.onNumberChange);

  const labelAt = (side: 'left' | 'right') => ({
    labelStyle: isStacked ? undefined : { minHeight: maxLabelsHeight(side) },
    onLabelDimensionSet: onLabelDimensionSet(side),
  });
  const half = isStacked ? undefined : HALF;
  const exampleDate = dayjs(Utils.clock.now()).add(3, 'year').format('MM/YY');

  return (
    <>
      <InputText
        testID="cardNumber"
        fieldPath={paths.cardNumber}
        {...chain('cardNumber')}
        {...texts.cardNumber}
        // In large type the whole number does not fit, and its end is what identifies the card.
        value={isLocked && isStacked ? endOfCardNumber(cardNumber) : cardNumber}
        mask="cardNumber"
        maskOptions={{ obfuscated: isLocked }}
        hideValidIcon={isLocked}
        errorMessage={props.numberError}
        autoComplete="cc-number"
      />
      {props.children}
      <View
        style={{
          flexDirection: isStacked ? 'column' : 'row',
          gap: isStacked ? spaces.s : spaces.xs,
        }}
      >
        <View style={half}>
          <InputText
            testID="expirationDate"
            fieldPath={paths.expirationDate}
            {...chain('expirationDate')}
            label={texts.expiry.label}
            placeholder={texts.expiry.placeholder}
            accessibilityHint={t('payment.creditCardForm.expiry.hint', { date: exampleDate })}
            {...labelAt('left')}
            mask="expiration-date"
            hideValidIcon={isLocked}
            autoComplete="cc-exp"
          />
        </View>
        <View style={half}>
          <InputText
            testID="cryptogram"
            fieldPath={paths.cryptogram}
            {...chain('cryptogram')}
            {...texts.cryptogram}
            {...labelAt('right')}
            mask="cardCryptogram"
            autoComplete="cc-csc"
            onSubmit={props.onSubmit}
          />
        </View>
      </View>
    </>
  );
}

/** Reports the number that the field starts with, and each change of it. */
function useNumberReports(
  value: string,
  isEditable: boolean,
  onNumberChange: Props['onNumberChange'],
) {
  const report = useEffectEvent((cardNumber: string) => {
    if (isEditable) onNumberChange(cardNumber);
  });

  useEffect(() => report(value), [value]);
}

const HALF = { flex: 1 };
