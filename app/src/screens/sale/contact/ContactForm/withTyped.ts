import {
  type ContactFormValues,
  type PassengerRow,
  withBlanksFilled,
} from '#app/components/contact/contactValues';

/** It may be another booking by now, so only what was typed is taken from the draft. */
export function withTyped(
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
