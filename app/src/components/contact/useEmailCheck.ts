import { Constants, Store } from '@zenta/core';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { FormApi } from '#app/design-system/form/createForm';
import { useFormState } from '#app/design-system/form/Form';
import { useIntl } from '#app/intl';
import type { EmailStatus } from './contactErrors';
import type { ContactFormValues } from './contactValues';

/** The back end's values for whether the address was checked. */
export const CAP_ADRESSE = { verified: 'valide', unverified: 'non vérifié' } as const;

/** Nobody needs the check so much as to wait longer. */
const PATIENCE_MS = 5000;

type Reports = {
  updateMailAdressCheckStatus(status: EmailStatus): void;
  setCapAdressValue?(value: string): void;
};

type Outcome = { status: EmailStatus; error?: string; verifiedAddress?: string };

export type EmailCheck = ReturnType<typeof useEmailCheck>;

/** Asks the back end whether the buyer's e-mail address exists. */
export function useEmailCheck(
  form: FormApi<ContactFormValues>,
  { updateMailAdressCheckStatus, setCapAdressValue }: Reports,
) {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const [outcome, setOutcome] = useState<Outcome>({ status: 'VALID' });
  const lastChecked = useRef<string>(undefined);
  const isRunning = useRef(false);

  const isVerified = useFormState(
    form,
    ({ values }) => values.customer.email === outcome.verifiedAddress,
  );
  useEffect(() => {
    setCapAdressValue?.(isVerified ? CAP_ADRESSE.verified : CAP_ADRESSE.unverified);
  }, [isVerified, setCapAdressValue]);

  const report = (next: Outcome) => {
    isRunning.current = next.status === 'LOADING';
    setOutcome(next);
    updateMailAdressCheckStatus(next.status);
  };

  const goOn = useEffectEvent(() => report({ status: 'VALID' }));
  useEffect(() => {
    if (outcome.status !== 'LOADING') return;
    const timer = setTimeout(() => goOn(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [outcome]);

  const check = () => {
    const typedAddress = () => form.getState().values.customer.email;
    const input = (lastChecked.current = typedAddress());
    const refusal = t('form.errors.invalidEmailFormat');
    if (Constants.EMAIL_BLACKLISTED_CHARACTERS.test(input))
      return report({ status: 'INVALID', error: refusal });

    report({ status: 'LOADING' });
    dispatch(
      Store.CheckMail.actions.checkMail({ input, isClickedOut: true }, ({ data }) => {
        if (input !== lastChecked.current) return;
        // Without a check result for the address in the field, the validator alone decides.
        if (!data || input !== typedAddress()) report({ status: 'VALID' });
        else if (data.valide) report({ status: 'VALID', verifiedAddress: input });
        else report({ status: 'INVALID', error: data.message || refusal });
      }),
    );
  };

  return {
    check,
    /** The address has changed since the last check, whose result says nothing about it. */
    isDue: ({ customer }: ContactFormValues) =>
      customer.email !== (lastChecked.current ?? form.getState().initialValues.customer.email),
    /** Known at once, while `isChecking` waits for the next render. */
    isRunning: () => isRunning.current,
    error: outcome.error,
    isChecking: outcome.status === 'LOADING',
  };
}
