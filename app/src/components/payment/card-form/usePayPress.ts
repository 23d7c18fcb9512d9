import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FormApi } from '#app/design-system/form/createForm';
import { useFormState } from '#app/design-system/form/Form';
import type { BrandsStatus } from '../useCardBrands';
import { CARD_VALIDATORS, type CardUse, type CardValues } from './cardValues';

type Progress = {
  brandsStatus: BrandsStatus;
  onCardNumberInputChanges(cardNumber: string): void;
  submitting?: boolean;
  onPayingChange(isPaying: boolean): void;
};

/**
 * A quick typist presses "Pay" before the card's brands are known. The press then waits for them,
 * since the form would be refused for a field that is not there yet.
 */
export function usePayPress(form: FormApi<CardValues>, use: CardUse, progress: Progress) {
  const { brandsStatus } = progress;
  const [isWaiting, setWaiting] = useState(false);
  const isSubmitting = useFormState(form, state => state.isSubmitting);
  const isPaying = isWaiting || isSubmitting || !!progress.submitting;
  const awaitedNumber = useRef<string>(undefined);

  if (isWaiting && brandsStatus !== 'pending') setWaiting(false);

  useEffect(() => {
    if (brandsStatus === 'pending') return;
    const isSameCard = awaitedNumber.current === form.getState().values.cardNumber;
    awaitedNumber.current = undefined;
    if (isSameCard && brandsStatus === 'known') void form.submit();
  }, [brandsStatus, form]);

  const reportPaying = useEffectEvent(progress.onPayingChange);
  useEffect(() => {
    if (!isPaying) return;
    reportPaying(true);
    return () => reportPaying(false);
  }, [isPaying]);

  const press = () => {
    const { values } = form.getState();
    const mistakes = Object.keys(CARD_VALIDATORS[use](values) ?? {});
    const lacksOnlyBrands =
      use !== 'saved' && brandsStatus !== 'known' && mistakes.every(name => name === 'cardBrand');
    if (!lacksOnlyBrands) return void form.submit();

    if (brandsStatus === 'failed') progress.onCardNumberInputChanges(values.cardNumber);
    awaitedNumber.current = values.cardNumber;
    setWaiting(true);
  };

  return { press, isPaying };
}
