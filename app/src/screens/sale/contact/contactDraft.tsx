import { createContext, type PropsWithChildren, use, useState } from 'react';
import {
  type ContactFormValues,
  type PassengerRow,
  withBlanksFilled,
} from '#app/components/contact/contactValues';

function createDraft() {
  let typed: ContactFormValues | undefined;

  return {
    keep: (values: ContactFormValues) => void (typed = values),
    fillIn: (values: ContactFormValues) => (typed ? withTyped(values, typed) : values),
  };
}

/** It may be another booking by now, so only what was typed is taken from the draft. */
function withTyped(
  { customer, passengers }: ContactFormValues,
  typed: ContactFormValues,
): ContactFormValues {
  const fillIn = (rows: PassengerRow[], typedRows: PassengerRow[]) =>
    rows.map((row, index) => ({ ...row, ...typedPartOf(typedRows[index] ?? row) }));

  return {
    customer: withBlanksFilled(typed.customer, customer),
    passengers: {
      adults: fillIn(passengers.adults, typed.passengers.adults),
      children: fillIn(passengers.children, typed.passengers.children),
    },
  };
}

function typedPartOf(row: PassengerRow) {
  const { gender, firstName, lastName, birthdate, phoneNumber, email } = row;
  const { communityCode, isCustomer, toBeSaved } = row;
  return {
    gender,
    firstName,
    lastName,
    birthdate,
    phoneNumber,
    email,
    communityCode,
    isCustomer,
    toBeSaved,
  };
}

const DraftContext = createContext<ReturnType<typeof createDraft> | undefined>(undefined);

/** Keeps what was typed in the contact form while the traveller goes back, until the sale is left. */
export function ContactDraftProvider({ children }: PropsWithChildren) {
  const [draft] = useState(createDraft);
  return <DraftContext value={draft}>{children}</DraftContext>;
}

export const useContactDraft = () => use(DraftContext);
