import type { ContactCustomer, ContactPassenger } from '#core/booking/contactForm';
import { load as loadPhoneNumbers } from '#core/utils/phone';
import { contactInfo, customer as customerAlone, emergencyRequirements } from '#core/validators';
import { NO_KEY } from '#core/validators/rule';
import { validateWithSchema } from '#core/validators/validate';

beforeAll(loadPhoneNumbers);

type Row = Partial<ContactPassenger>;

const person = {
  gender: 'F',
  firstName: 'Ada',
  lastName: 'Morel',
  birthdate: '12/03/1990',
  email: 'ada@example.org',
  phoneNumber: '+33639980892',
} as const;

function formOf(adults: Row[], children: Row[] = [], customer: Partial<ContactCustomer> = {}) {
  const row = (type: 'A' | 'C', position: number, change: Row): ContactPassenger => ({
    ...person,
    id: `passenger_${position + 1}`,
    type,
    disabilityType: 'NH',
    isCustomer: false,
    allowsWhatsApp: false,
    toBeSaved: false,
    ...change,
  });

  return {
    customer: { ...person, postCode: '69001', ...customer },
    passengers: {
      adults: adults.map((change, index) => row('A', index, change)),
      children: children.map((change, index) => row('C', adults.length + index, change)),
    },
  };
}

function check(form: ReturnType<typeof formOf>, day = '2027-07-14', emailFlags?: boolean[]) {
  const { adults, children } = form.passengers;
  const counts = { adults: adults.length, children: children.length };
  return contactInfo.validator(counts, day, {}, emailFlags)(form);
}

const onAdults = (...adults: (object | undefined)[]) => ({ passengers: { adults } });
const onChild = (errors: object) => ({ passengers: { children: [errors] } });
const born = (birthdate: string) => ({ birthdate });

beforeAll(() => jest.useFakeTimers({ now: new Date('2027-05-01T12:00:00Z') }));

describe('ages on the day of travel', () => {
  const holder: Row = { disabilityType: 'DCH' };
  const minor: Row = { disabilityType: 'ACC', birthdate: '15/07/2009' };

  it.each([
    ['twelve that day, as either', formOf([born('14/07/2015')], [born('14/07/2015')]), undefined],
    ['an adult a day younger', formOf([born('15/07/2015')]), onAdults(born('ageMatchYoung'))],
    ['a child a day older', formOf([{}], [born('13/07/2015')]), onChild(born('ageMatchChild'))],
    ['a child not born yet', formOf([{}], [born('02/05/2027')]), onChild(born('ageMatchChild'))],
    [
      'a young customer',
      formOf([{}], [], born('15/07/2015')),
      { customer: born('ageMinimumCustomer') },
    ],
    [
      'a free accompanist of 17',
      formOf([holder, minor]),
      onAdults(undefined, born('accompanyingPersonMinAge')),
    ],
    ['the same among three adults', formOf([holder, minor, {}]), undefined],
    ['the same under another id', formOf([holder, { ...minor, id: 'passenger_3' }]), undefined],
  ])('%s', (_, form, errors) => {
    expect(check(form)).toEqual(errors);
  });

  it.each([
    ['2028-02-29', '29/02/2016', undefined],
    ['2028-02-29', '01/03/2016', 'ageMinimumCustomer'],
    ['14/07/2027', '14/07/2015', undefined],
    ['14/07/2027', '15/07/2015', 'ageMinimumCustomer'],
    ['', '12/03/1990', 'ageMinimumCustomer'],
  ])('on %j a customer born on %s gives %s', (day, birthdate, key) => {
    expect(check(formOf([], [], { birthdate }), day)).toEqual(key && { customer: born(key) });
  });

  it('are those of today for the customer alone', () => {
    expect(customerAlone(formOf([], [], born('01/05/2015')).customer)).toBeUndefined();
    expect(customerAlone(formOf([], [], born('02/05/2015')).customer)).toEqual(
      born('ageMinimumCustomer'),
    );
  });
});

describe('an adult', () => {
  const blank: Row = { gender: null, firstName: '', lastName: '', birthdate: '', phoneNumber: '' };

  it.each<[string, Row, object | undefined]>([
    ['who is the customer needs nothing of their own', { ...blank, isCustomer: true }, undefined],
    ['in first place needs a phone', { phoneNumber: '' }, { phoneNumber: 'mandatory' }],
    ['in another place does not', { id: 'passenger_2', phoneNumber: '' }, undefined],
    ['may not have a plus sign', { email: 'a+b@example.org' }, { email: 'invalidEmailFormat' }],
    ['with a family card', { familyCard: '2061234567' }, { communityCode: 'mandatory' }],
    [
      'with a wrong one',
      { familyCard: '2071234567', communityCode: 'AN' },
      { familyCard: 'invalidCard' },
    ],
    ['with an empty one', { familyCard: '' }, { communityCode: NO_KEY, familyCard: 'mandatory' }],
  ])('%s', (_, row, errors) => {
    expect(check(formOf([row]))).toEqual(errors && onAdults(errors));
  });

  it('whose e-mail is required may leave it empty, but not undefined', () => {
    const form = formOf([{ email: '' }, { email: undefined }, { email: undefined }]);

    expect(check(form, undefined, [true, true, false])).toEqual(
      onAdults(undefined, { email: 'fieldRequired' }),
    );
  });
});

describe('the form as a whole', () => {
  const validate = contactInfo.validator({ adults: 2, children: 0 }, '2027-07-14', {});

  it('has as many rows as the booking has passengers', () => {
    expect(validate(formOf([{}, {}, {}]))).toEqual({ passengers: { adults: NO_KEY } });
  });

  it('merges external errors with its own', () => {
    const external = {
      'passengers.adults.1.email': { errorMessage: 'taken' },
      'customer.email': { errorMessage: '' },
    };

    expect(validate(formOf([{}, {}]), external)).toEqual(onAdults(undefined, { email: 'taken' }));
    expect(validate(formOf([{ firstName: '' }, {}]), external)).toEqual(
      onAdults({ firstName: 'mandatory' }, { email: 'taken' }),
    );
  });

  it('is completed with what the back end and a family card ask for', () => {
    const form = formOf([{ isCustomer: true, phoneNumber: '' }], [{ familyCard: '2061234567' }]);
    const { passengers } = contactInfo.sanitizeValidationParams(form, { emailDisplay: 'optional' });

    expect(passengers.adults[0]).toMatchObject({
      requiresEmergencyEmail: 'optional',
      requiresIDDocument: 'disabled',
      idDocument: undefined,
      idDocumentType: -1,
      phoneNumber: person.phoneNumber,
    });
    expect(passengers.children[0]).toMatchObject({
      requiresIDDocument: 'mandatory',
      communityCode: '',
      idDocument: '',
    });
    expect(form.passengers.adults[0]?.phoneNumber).toBe('');
  });
});

it.each<[object, object | undefined]>([
  [{ email: 'wrong', phoneNumber: 'wrong', idDocument: 'wrong' }, undefined],
  [{ requiresEmergencyPhoneNumber: 'optional' }, undefined],
  [{ requiresEmergencyEmail: 'optional', email: '' }, undefined],
  [{ requiresEmergencyEmail: 'optional', email: 'wrong' }, { email: 'invalidEmailFormat' }],
  [{ requiresEmergencyEmail: 'mandatory' }, { email: 'fieldRequired' }],
  [{ requiresEmergencyEmail: 'mandatory', email: '' }, { email: 'mandatory' }],
  [{ requiresIDDocument: 'mandatory', idDocumentType: 2, idDocument: 'any' }, undefined],
  [
    { requiresIDDocument: 'mandatory', idDocumentType: '1', idDocument: 'any' },
    { idDocument: 'invalidFormat' },
  ],
  [{ requiresIDDocument: 'mandatory', idDocumentType: 4 }, { idDocumentType: 'invalidFormat' }],
  [{ requiresIDDocument: 'optional', idDocumentType: -1 }, { idDocumentType: 'fieldRequired' }],
  [{ requiresIDDocument: 'optional', idDocument: '12345678Z' }, { idDocument: 'invalidFormat' }],
])('the emergency requirements of %j give %j', (passenger, errors) => {
  expect(validateWithSchema(emergencyRequirements.default, passenger)).toEqual(errors);
});
