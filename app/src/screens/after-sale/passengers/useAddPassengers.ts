import { Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { failureModalOf, isCartChanged } from '#app/components/payment/paymentResult';
import { useForm, useFormState } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { missingFrom, NOBODY, totalsOf } from './passengerCounts';

const { actions, selectors, utils } = Store.AfterSale;

/** Which of the two buttons was pressed. */
type Submission = 'alone' | 'withOptions';

export function useAddPassengers() {
  const request = useRequest();
  const modals = useModalNavigation();
  const { goOnAlong } = usePathNavigation();
  const booked = useBookedParty();
  // A request whose response was lost may have added them. A retry must ask for the same totals.
  const [party] = useState(booked);
  const [submitting, setSubmitting] = useState<Submission>();
  const lastSubmission = useRef(0);
  const form = useForm({ initialValues: NOBODY });
  const additions = useFormState(form, state => state.values);
  const totals = totalsOf(party, additions);

  async function submit(submission: Submission) {
    const submissionId = ++lastSubmission.current;
    setSubmitting(submission);
    const result = await request(done => actions.addBookingPassengers(totals, done));
    // A request that a second press has replaced ends as cancelled, a minute later.
    if (submissionId !== lastSubmission.current) return;

    setSubmitting(undefined);
    if (isCartChanged(result)) return modals.navigate(...failureModalOf(result, true));
    if (hasFailed(result)) {
      const cause = causeOf(result);
      // Only a refusal means that the train has no seat left.
      if (cause === 'rules') return modals.navigate('FailedAddPassengerModal');
      return modals.navigate('ErrorModal', { cause });
    }

    const rules = {
      requiresOutboundModification: submission === 'withOptions',
      isChildAdded: additions.children > 0,
    };
    const { data: path } = await request(done => actions.applyTicketPath(rules, done));
    if (path) goOnAlong(path, 'add-passengers', { isExchangeTunnel: false });
  }

  return { form, party, notYetBooked: missingFrom(booked, totals), submit, submitting };
}

const useBookedParty = () =>
  utils.passengerTypesAndPetsAndBabiesToPax(
    useSelector(selectors.bookingPassengersSelector) ?? [],
    useSelector(selectors.animalsCountSelector) ?? 0,
    useSelector(selectors.bookingBabyCountSelector) ?? 0,
  );
