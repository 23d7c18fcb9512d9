import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type CommonTypes, type SaleTypes, Utils, Validators } from '@zenta/core';
import { useCallback, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useIsStaying } from '#app/components/modals/useIsStaying';
import type { FormConfig } from '#app/design-system/form/createForm';
import type { TermsValues } from './CartOptinsFields';

export type OptinsProps = {
  /** A customer's choices are in the account, and are not asked again. */
  isUserLoggedIn: boolean;
  updateOptins(optins: SaleTypes.CommercialOptins, onResult: CommonTypes.OnComplete): UnknownAction;
};

const NOTHING_TICKED: TermsValues = {
  acceptedCommercialInfos: false,
  refusedCommercialInfos: false,
  acknowledged: false,
};

/** The `formProps` of a cart summary: saves a guest's opt-ins, or fails to, then calls `proceed`. */
export function useTermsForm(optins: OptinsProps, proceed: () => void): FormConfig<TermsValues> {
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
      if (!Utils.isSameData(saved.current, values) && (await saveOptins(values)))
        saved.current = values;
      if (!isStaying()) return;

      proceed();
      untick.current = () => form.resetForm({ ...values, acknowledged: false });
    },
  };
}

/** Returns the function that saves the opt-ins, if any, and reports whether that succeeded. */
export function useSaveOptins({ isUserLoggedIn, updateOptins }: OptinsProps) {
  const dispatch = useDispatch();

  return async (values: TermsValues) =>
    isUserLoggedIn ||
    !hasFailed(await resultOf(onResult => dispatch(updateOptins(values, onResult))));
}
