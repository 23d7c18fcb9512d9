import type { BookingRecord, Passenger } from '#core/api/records';
import { getContactInfoFromBooking } from './contactForm';
import { prepareContactsBookingUpdate } from './contactsUpdate';
import { aBooking, aCustomer, aParty, aTravel } from './testing/records';

const cardTypes = { C01: { name: 'Military' }, FAM1: { name: '' } };

describe('the customer of the contact form', () => {
  const account = { firstName: 'Account', dateOfBirth: '01/02/1980', postalCode: '75012' };
  const saved = { firstName: 'Saved', birthdate: '03/04/1970', postCode: '44000' };
  const unborn = aCustomer({ birthDate: null });

  it.each([
    ['the booking first', aCustomer(), account, saved, 'Ada 12/03/1990 69001'],
    ['the account for a missing birth date', unborn, account, saved, 'Ada 01/02/1980 69001'],
    ['never the device for it', unborn, undefined, saved, 'Ada  69001'],
    ['then the account', null, account, saved, 'Account 01/02/1980 75012'],
    ['then the device', null, undefined, saved, 'Saved 03/04/1970 44000'],
  ])('comes from %s', (_, customer, user, kept, expected) => {
    const values = getContactInfoFromBooking(aBooking({ customer }), {}, kept, user).customer;

    expect(`${values.firstName} ${values.birthdate} ${values.postCode}`).toBe(expected);
  });

  it('starts empty when nobody is known', () => {
    const { gender, ...texts } = getContactInfoFromBooking(aBooking(), {}).customer;

    expect(gender).toBeNull();
    expect(Object.values(texts)).toEqual(['', '', '', '', '', '']);
  });
});

describe('a passenger of the contact form', () => {
  const rowOf = (passenger: Partial<Passenger>, booking?: Partial<BookingRecord>) =>
    getContactInfoFromBooking(aBooking({ passengers: aParty(passenger), ...booking }), cardTypes)
      .passengers.adults[0];
  const assisted = (...ids: string[]) => ({
    inbound: aTravel({ assistances: ids.map(passengerId => ({ passengerId })) }),
  });

  it('has no fields for what is not known', () => {
    const passenger = {
      phoneNumber: '0639980892',
      idDocument: '',
      discountCards: [{ code: 'FAM1' }],
    };

    expect(rowOf(passenger, assisted())).toStrictEqual({
      id: 'passenger_1',
      type: 'A',
      disabilityType: 'NH',
      gender: 'F',
      firstName: 'Ada',
      lastName: 'Morel',
      birthdate: '12/03/1990',
      email: '',
      phoneNumber: '+33639980892',
      allowsWhatsApp: false,
      isCustomer: false,
      toBeSaved: false,
    });
  });

  it.each<[string, Partial<Passenger>, Partial<BookingRecord>, object]>([
    [
      'with a card without a number',
      { discountCards: [{ code: 'C01' }] },
      {},
      { discountCardDesc: 'Military' },
    ],
    [
      'with two cards',
      {
        discountCards: [
          { code: 'C01', serialNumber: '1' },
          { code: 'FAM1', serialNumber: '2' },
        ],
      },
      {},
      { discountCardDesc: 'Military / 1', familyCard: '2' },
    ],
    ['who is assisted', {}, assisted('passenger_1'), { needAssistance: true }],
    ['beside one who is', {}, assisted('passenger_2'), { needAssistance: false }],
    ['with the name of the customer', {}, { customer: aCustomer() }, { isCustomer: false }],
    [
      'with the name and the e-mail too',
      { email: 'ada@example.org' },
      { customer: aCustomer() },
      { isCustomer: true, phoneNumber: '0639980892' },
    ],
  ])('%s', (_, passenger, booking, fields) => {
    expect(rowOf(passenger, booking)).toMatchObject(fields);
  });
});

it('sends each passenger with the values of the form, and the customer who travels with their own', () => {
  const blank = { gender: null, firstName: '', lastName: '', birthDate: null };
  const passengers = aParty(
    { ...blank, type: 'C' },
    { ...blank, discountCards: [{ code: 'C01' }] },
  );
  const customer = aCustomer({ postCode: 'SW1A 1AA' });
  const booking = aBooking({ customer, passengers: [...passengers].reverse() });
  const form = getContactInfoFromBooking(booking, cardTypes);
  Object.assign(form.passengers.adults[0]!, { isCustomer: true, allowsWhatsApp: true });
  Object.assign(form.passengers.children[0]!, { firstName: 'Léo', birthdate: '31/02/2020' });

  const body = prepareContactsBookingUpdate(booking, { ...form, capAdresse: 'valide' });

  expect(body).toMatchObject({
    bookingNumber: 'AB12CD',
    capAdresse: 'valide',
    customer: aCustomer({ phoneNumber: '+33639980892', postCode: 'SW1A1AA' }),
    passengers: [
      { id: 'passenger_1', firstName: 'Léo', birthDate: null, email: null, phoneNumber: null },
      {
        id: 'passenger_2',
        gender: 'F',
        firstName: 'Ada',
        birthDate: '1990-03-12',
        email: 'ada@example.org',
        phoneNumber: '+33639980892',
        optinWhatsapp: true,
        discountCards: [{ code: 'C01' }],
      },
    ],
  });
  expect(booking.passengers[0]).toBe(passengers[1]);
});
