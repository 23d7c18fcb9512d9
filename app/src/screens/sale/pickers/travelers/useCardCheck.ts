import { Constants, Store, Validators } from '@zenta/core';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { DiscountCardModalParams } from '#app/routes';

const { actions, selectors } = Store.CheckCard;

/** A card number, checked here and then by the back end: never while it is being typed. */
export function useCardCheck(
  existingCards: DiscountCardModalParams['existingDiscountCards'],
  onAccepted: (cardNumber: string) => void,
) {
  const dispatch = useDispatch();
  const [cardNumber, setCardNumber] = useState('');
  const [error, setError] = useState<string>();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isChecking = useSelector(selectors.statusSelector) === 'loading';

  // A response counts only for the number that is still in the field of a modal that is still open.
  const awaited = useRef<{ isSubmission: boolean }>(undefined);
  useEffect(() => () => void (awaited.current = undefined), []);

  function conclude(failure?: string) {
    awaited.current = undefined;
    setIsSubmitting(false);
    setError(failure);
  }

  function check(isSubmission: boolean) {
    const errors = Validators.discountCard(existingCards)({
      cardType: Constants.MILITARY_CARD,
      cardNumber,
    });
    if (errors) return conclude(String(errors.cardNumber));

    const request = (awaited.current = { isSubmission });
    setIsSubmitting(isSubmission);
    dispatch(
      actions.checkCard({ identity: cardNumber }, ({ data, error: failure, cancelled }) => {
        if (awaited.current !== request) return;
        if (failure || cancelled) return conclude('serviceUnavailable');
        if (!data?.result) return conclude('invalidCard');
        conclude();
        if (isSubmission) onAccepted(cardNumber);
      }),
    );
  }

  return {
    cardNumber,
    error,
    isBusy: isSubmitting && isChecking,
    type(text: string) {
      setCardNumber(text);
      conclude();
    },
    // The return key submits and then leaves the field: the check that replaces it must submit too.
    leave: () => check(!!awaited.current?.isSubmission),
    submit: () => check(true),
  };
}
