import { Store } from '@zenta/core';
import { useEffect, useRef, useState } from 'react';
import { useSend } from '#app/components/requests/useRequest';
import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useModalNavigation } from '#app/design-system/navigation';
import { useWhileInFront } from '#app/design-system/navigation/useWhileInFront';
import { debounceBothEnds } from './debounceBothEnds';

/** Whether the offered brands are those of the number as it stands now. */
export type BrandsStatus = 'known' | 'pending' | 'failed';

const WAIT_MS = 2000;
const ISSUER_LENGTH = 8;
const LOOKUP_LENGTH = 12;

/** Asks which brands a card has, while its number is typed. */
export function useCardBrands(bookingNumber: string | undefined, onError: () => void) {
  const send = useSend();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();
  const whileInFront = useWhileInFront();
  const showFailure = whileInFront(() => modals.navigate('PaymentFetchCardBrandsFailedModal'));
  const [cardBrands, setCardBrands] = useState<string[]>([]);
  const [brandsStatus, setBrandsStatus] = useState<BrandsStatus>('known');
  const [debounce] = useState(() => debounceBothEnds(WAIT_MS));
  const lastReport = useRef(0);
  const running = useRef(Promise.resolve());

  useEffect(() => debounce.cancel, [debounce]);

  async function lookUp(booking: string, cardNumber: string, report: number) {
    if (cardNumber.length < ISSUER_LENGTH) setCardBrands([]);
    if (cardNumber.length < LOOKUP_LENGTH || !isMounted()) return;

    // The rest of the number must not even enter an action.
    const issuer = cardNumber.slice(0, ISSUER_LENGTH);
    const { data } = await send(done =>
      Store.Payment.actions.getAppCardBrands(booking, issuer, done),
    );
    if (!isMounted()) return;

    setCardBrands(data ?? []);
    if (report === lastReport.current) setBrandsStatus(data ? 'known' : 'failed');
    if (!data) showFailure();
  }

  function onCardNumberInputChanges(cardNumber: string) {
    const report = ++lastReport.current;
    setBrandsStatus(bookingNumber && cardNumber.length >= LOOKUP_LENGTH ? 'pending' : 'known');

    debounce.schedule(() => {
      if (!bookingNumber) return whileInFront(onError)();
      // One after the other: in the store, a new lookup cancels the one that runs.
      running.current = running.current.then(() => lookUp(bookingNumber, cardNumber, report));
    });
  }

  return { cardBrands, brandsStatus, onCardNumberInputChanges };
}
