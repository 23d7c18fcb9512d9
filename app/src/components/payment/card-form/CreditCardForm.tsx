import { useState } from 'react';
import { Form, useForm, useFormState } from '#app/design-system/form/Form';
import { errorAt, shownErrorAt } from '#app/design-system/form/formState';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { BrandsStatus } from '../useCardBrands';
import { CardBrandPicker } from './CardBrandPicker';
import { CardFields } from './CardFields';
import { CardFormFooter } from './CardFormFooter';
import {
  CARD_VALIDATORS,
  type CardSubmission,
  cardUseOf,
  type CardValues,
  cardValuesOf,
  submissionOf,
} from './cardValues';
import { type CardChoiceProps, SavedCardFields } from './SavedCardFields';
import { useCardFieldChain } from './useCardFieldChain';
import { usePayPress } from './usePayPress';

type Props = CardChoiceProps & {
  /** The form takes no other submission until the promise has settled. */
  handleSubmit(submission: CardSubmission): Promise<void>;
  /** Told at the press on "Pay", which may have to wait for the card's brands first. */
  onPayingChange(isPaying: boolean): void;
  hasGeneralError?: boolean;
  submitting?: boolean;
  isUserLoggedIn?: boolean;
  bookingExpiry?: string | null;
  cardBrands: string[];
  brandsStatus: BrandsStatus;
  onCardNumberInputChanges(cardNumber: string): void;
};

export function CreditCardForm(props: Props) {
  const { selectedCreditCard: choice, isUserLoggedIn = false, cardBrands, brandsStatus } = props;
  const { t } = useIntl();
  const [shouldSave, setShouldSave] = useState(false);
  const use = cardUseOf(choice, isUserLoggedIn, shouldSave);
  const chain = useCardFieldChain(use);

  const form = useForm<CardValues>({
    initialValues: cardValuesOf(choice),
    followsInitialValues: true,
    validate: CARD_VALIDATORS[use],
    onSubmit: values => props.handleSubmit(submissionOf(use, choice, values)),
  });
  const { press, isPaying } = usePayPress(form, use, props);

  // Without a brand to choose from, the number is what the traveller has to change.
  const lacksBrand = useFormState(
    form,
    state => !!shownErrorAt(state, 'cardBrand') && !errorAt(state.errors, 'cardNumber'),
  );
  const isUnknownCard = lacksBrand && brandsStatus === 'known' && cardBrands.length === 0;

  return (
    <Form form={form}>
      <Column>
        {/* Remounted after each attempt, so that it scrolls into view again. */}
        {props.hasGeneralError && !isPaying ? (
          <BadgeText badgeType="error" size="s" label={t('payment.error')} />
        ) : null}
        {isUserLoggedIn ? (
          <SavedCardFields {...props} use={use} onSaveChange={setShouldSave} chain={chain} />
        ) : null}
        <CardFields
          isLocked={use === 'saved'}
          chain={chain}
          numberError={isUnknownCard ? t('form.errors.invalidCreditCartType') : undefined}
          onNumberChange={props.onCardNumberInputChanges}
          onSubmit={press}
        >
          {use === 'saved' ? null : (
            <CardBrandPicker
              fieldPath={form.paths.cardBrand}
              cardBrands={cardBrands}
              label={t('payment.creditCardForm.cardBrand.label')}
              defaultValue={choice.cardBrand}
            />
          )}
        </CardFields>
        <CardFormFooter bookingExpiry={props.bookingExpiry} isPaying={isPaying} onPay={press} />
      </Column>
    </Form>
  );
}

const Column = styled.View`
  width: 100%;
  gap: ${activeTheme.spaces.s}px;
`;
