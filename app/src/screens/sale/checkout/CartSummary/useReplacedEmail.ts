import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useEffectOnChange, useSalesNavigation } from '#app/Hooks';

const { selectors } = Store.Sale;

/**
 * An address that was corrected comes back if the first one is saved late. The cart shows none, so the
 * traveller confirms it again in the form, which still holds what was typed last.
 */
export function useReplacedEmail() {
  const sales = useSalesNavigation();
  const email = useSelector(selectors.bookingSelector)?.customer?.email;
  const [confirmed] = useState(email);
  const isToBeConfirmed = useIsFocused() && !!email && email !== confirmed;

  useEffectOnChange(isToBeConfirmed, () => {
    if (isToBeConfirmed) sales.navigate('ContactForm');
  });
}
