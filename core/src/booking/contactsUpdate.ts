import type { BookingRecord } from '#core/api/records';
import { withoutBlanks } from '#core/utils/text';
import { formatBirthdateToISO } from '#core/utils/time/date';
import type { ContactCustomer, ContactFormValues, ContactPassenger } from './contactForm';

export function prepareContactsBookingUpdate(booking: BookingRecord, values: ContactFormValues) {
  const customer = customerRecord(values.customer);
  const records = [...values.passengers.adults, ...values.passengers.children].map(passenger =>
    passengerRecord(passenger, customer),
  );

  return {
    ...booking,
    customer,
    passengers: booking.passengers
      .map(passenger => ({ ...passenger, ...records.find(({ id }) => id === passenger.id) }))
      .sort((first, second) => (first.id < second.id ? -1 : 1)),
    capAdresse: values.capAdresse,
  };
}

const customerRecord = (values: ContactCustomer) => ({
  customerRef: null,
  crmCustomerId: null,
  gender: values.gender,
  firstName: values.firstName,
  lastName: values.lastName,
  email: values.email,
  birthDate: formatBirthdateToISO(values.birthdate),
  phoneNumber: values.phoneNumber,
  postCode: withoutBlanks(values.postCode),
});

function passengerRecord(values: ContactPassenger, customer: ReturnType<typeof customerRecord>) {
  const record = {
    id: values.id ?? '',
    type: values.type,
    gender: values.gender,
    firstName: values.firstName,
    lastName: values.lastName,
    birthDate: formatBirthdateToISO(values.birthdate),
    phoneNumber: values.phoneNumber || null,
    email: values.email || null,
    communityCode: values.communityCode || null,
    idDocument: values.idDocument || null,
    idDocumentType: values.idDocumentType || null,
    optinWhatsapp: values.allowsWhatsApp,
    protectPrivacy: null,
  };
  if (!values.isCustomer) return record;

  return {
    ...record,
    gender: record.gender || customer.gender,
    firstName: record.firstName || customer.firstName,
    lastName: record.lastName || customer.lastName,
    phoneNumber: record.phoneNumber || customer.phoneNumber,
    email: record.email || customer.email,
    birthDate: record.birthDate || customer.birthDate,
  };
}
