import type { BookingTypes } from '@zenta/core';

export type ContactFormValues = BookingTypes.ContactFormValues;
export type Customer = BookingTypes.ContactCustomer;
export type PassengerRow = BookingTypes.ContactPassenger;
export type Profile = keyof ContactFormValues['passengers'];

export type Named = { firstName?: string | null; lastName?: string | null };

export const fullName = ({ firstName, lastName }: Named) =>
  `${firstName ?? ''} ${lastName ?? ''}`.trim();

/** What is still blank takes the values of `known`, such as those of a newly logged-in account. */
export const withBlanksFilled = (typed: Customer, known: Customer): Customer => ({
  gender: typed.gender || known.gender,
  firstName: typed.firstName || known.firstName,
  lastName: typed.lastName || known.lastName,
  birthdate: typed.birthdate || known.birthdate,
  email: typed.email || known.email,
  phoneNumber: typed.phoneNumber || known.phoneNumber,
  postCode: typed.postCode || known.postCode,
});

/** The row of a buyer who travels. Its own fields are hidden, so it must not keep older values. */
export const asCustomerRow = (
  row: PassengerRow,
  { gender, firstName, lastName, birthdate, email, phoneNumber }: Customer,
): PassengerRow => ({
  ...row,
  gender,
  firstName,
  lastName,
  birthdate,
  email,
  phoneNumber,
  isCustomer: true,
  toBeSaved: false,
});

/** The row of a buyer who travels follows each change in the buyer's block. */
export function withBuyerInOwnRow(values: ContactFormValues, previous: ContactFormValues) {
  const { customer, passengers } = values;
  if (customer === previous.customer) return values;

  const adults = passengers.adults.map(row =>
    row.isCustomer ? asCustomerRow(row, customer) : row,
  );
  return { ...values, passengers: { ...passengers, adults } };
}

/** After the sale, a locked field can still be filled in if it is empty in the booking. */
export const isFieldEditable = (
  isUnlocked: boolean,
  isAfterSale: boolean,
  startingValue: unknown,
) => isUnlocked || (isAfterSale && !startingValue);

export function editableCustomerInputs(
  start: Customer,
  { canUpdateContactForm, isAfterSale }: { canUpdateContactForm: boolean; isAfterSale: boolean },
): Record<keyof Customer, boolean> {
  const editable = (field: keyof Customer) =>
    isFieldEditable(canUpdateContactForm && !isAfterSale, isAfterSale, start[field]);

  return {
    gender: editable('gender'),
    firstName: editable('firstName'),
    lastName: editable('lastName'),
    birthdate: editable('birthdate'),
    postCode: editable('postCode'),
    email: editable('email'),
    phoneNumber: canUpdateContactForm || isAfterSale,
  };
}
