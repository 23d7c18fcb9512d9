import { useEffect, useRef, useState } from 'react';
import type { FormApi } from '#app/design-system/form/createForm';
import type { BrandsStatus } from '../useCardBrands';
import { CARD_VALIDATORS, type CardUse, type CardValues } from './cardValues';

type Lookup = { brandsStatus: BrandsStatus; onCardNumberInputChanges(cardNumber: string): void };

/**
 * A quick typist presses "Pay" before the card's brands are known. The press then waits for them,
 * since the form would be refused for a field that is not there yet.
 */
export function usePayPress(form: FormApi<CardValues>, use: CardUse, lookup: Lookup) {
  const { brandsStatus } = lookup;
  const [isWaiting, setWaiting] = useState(false);
  const awaitedNumber = useRef<string>(undefined);

  if (isWaiting && brandsStatus !== 'pending') setWaiting(false);

  useEffect(() => {
    if (brandsStatus === 'pending') return;
    const isSameCard = awaitedNumber.current === form.getState().values.cardNumber;
    awaitedNumber.current = undefined;
    if (isSameCard && brandsStatus === 'known') void form.submit();
  }, [brandsStatus, form]);

  const press = () => {
    const { values } = form.getState();
    const mistakes = Object.keys(CARD_VALIDATORS[use](values) ?? {});
    const lacksOnlyBrands =
      use !== 'saved' && brandsStatus !== 'known' && mistakes.every(name => name === 'cardBrand');
    if (!lacksOnlyBrands) return void form.submit();

    if (brandsStatus === 'failed') lookup.onCardNumberInputChanges(values.cardNumber);
    awaitedNumber.current = values.cardNumber;
    setWaiting(true);
  };

  return { press, isWaiting };
}
