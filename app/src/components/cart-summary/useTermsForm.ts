import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, type SaleTypes, Utils, Validators } from '@zenta/core';
import { useCallback, useRef } from 'react';
import { hasFailed } from '#app/components/requests/requestResult';
import { useSend } from '#app/components/requests/useRequest';
import { failureModalOf, isCartChanged } from '#app/components/payment/paymentResult';
import { useIsStaying } from '#app/components/modals/useIsStaying';
import type { FormConfig } from '#app/design-system/form/createForm';
import { useModalNavigation } from '#app/design-system/navigation';
import type { TermsValues } from './CartOptinsFields';

export type OptinsProps = {
  /** A customer's choices are in the account, and are not asked again. */
  isUserLoggedIn: boolean;
  updateOptins(
    optins: SaleTypes.CommercialOptins,
    onResult: CommonTypes.OnComplete,
  ): CommonTypes.RequestAction<void>;
};

const NOTHING_TICKED: TermsValues = {
  acceptedCommercialInfos: false,
  refusedCommercialInfos: false,
  acknowledged: false,
};

/** The `formProps` of a cart summary: saves a guest's opt-ins, or fails to, then calls `proceed`. */
export function useTermsForm(optins: OptinsProps, proceed: () => void): FormConfig<TermsValues> {
  const modals = useModalNavigation();
  const isStaying = useIsStaying();
  const saveOptins = useSaveOptins(optins);
  const saved = useRef<TermsValues>(undefined);
  const untick = useRef<() => void>(undefined);

  // A traveller who comes back may change the booking, and has to accept the terms again.
  useFocusEffect(
    useCallback(() => {
      untick.current?.();
      untick.current = undefined;
    }, []),
  );

  return {
    initialValues: NOTHING_TICKED,
    validate: Validators.terms,

    async onSubmit(values, form) {
      // Not sent twice: after a lost response the booking may be firm, and would refuse them.
      const isSaved = Utils.isSameData(saved.current, values);
      const result = isSaved ? SAVED : await saveOptins(values);
      if (!isStaying()) return;
      if (isCartChanged(result)) return modals.navigate(...failureModalOf(result));
      if (!hasFailed(result)) saved.current = values;

      proceed();
      untick.current = () => form.resetForm({ ...values, acknowledged: false });
    },
  };
}

const SAVED: CommonTypes.CompletionResult = { cancelled: false };

/** Returns the function that saves the opt-ins, if any. */
export function useSaveOptins({ isUserLoggedIn, updateOptins }: OptinsProps) {
  const send = useSend();

  return async (values: TermsValues) =>
    isUserLoggedIn ? SAVED : send(done => updateOptins(values, done));
}
