import { load as loadPhoneNumbers } from '#core/utils/phone';
import { birthdateSchema } from './birthdate';
import { DNIIdValidator, NIEIdValidator, postCodeSchema } from './codes';
import { restrictiveEmailValidator, standardEmailValidator } from './email';
import { nickNameStringSchema, personSchema } from './names';
import { phoneNumberSchema } from './phoneNumber';
import { NO_KEY } from './rule';
import { validateWithSchema } from './validate';

beforeAll(loadPhoneNumbers);

const rules = {
  ...personSchema,
  nickname: nickNameStringSchema(),
  email: standardEmailValidator,
  strictEmail: restrictiveEmailValidator,
  phone: phoneNumberSchema,
  dni: DNIIdValidator,
  nie: NIEIdValidator,
  postCode: postCodeSchema,
  birthdate: birthdateSchema({ minKey: 'early', maxKey: 'late' }),
};

// Still the 1st of May on the device, the 2nd in Paris.
beforeAll(() => jest.useFakeTimers({ now: new Date('2027-05-01T22:00:00-04:00') }));

it.each<[keyof typeof rules, unknown, string | undefined]>([
  ['firstName', 'Zoë-Anne d’Łódź', undefined],
  ['firstName', 'José'.normalize('NFD'), undefined],
  ['firstName', 'A', 'invalidFirstNameLimit'],
  ['firstName', '1', 'invalidFirstNameFormat'],
  ['firstName', 'Ada 🙂', 'invalidFirstNameFormat'],
  ['firstName', '  ', 'invalidFirstNameFormat'],
  ['firstName', '', 'mandatory'],
  ['lastName', 'a'.repeat(50), undefined],
  ['lastName', 'a'.repeat(51), 'invalidLastNameLimit'],
  ['lastName', null, 'invalidLastNameFormat'],
  ['gender', 'B', undefined],
  ['gender', 'X', 'fieldRequired'],
  ['gender', null, 'fieldRequired'],
  ['nickname', '', undefined],
  ['nickname', '1'.repeat(31), 'invalidNickNameLimit'],
  ['email', 'ada+train@mail.example.zz', undefined],
  ['email', 'adé@example.org', 'invalidEmailFormat'],
  ['email', 'a~b@example.org', 'invalidEmailFormat'],
  ['email', 'ada@example', 'invalidEmailFormat'],
  ['email', 'ada..morel@example.org', 'invalidEmailFormat'],
  ['email', 'ada@example.org@example.org', 'invalidEmailFormat'],
  ['email', 'ada@-example.org', 'invalidEmailFormat'],
  ['email', 'ada@example.org ', 'invalidEmailFormat'],
  ['email', 5, NO_KEY],
  ['strictEmail', 'ada+train@example.org', 'invalidEmailFormat'],
  ['phone', '+33 6 39 98 08 92', undefined],
  ['phone', '06 39 98 08 92', 'invalidPhoneNumberFormat'],
  ['dni', '12345678A', undefined],
  ['dni', '12345678z', 'invalidFormat'],
  ['dni', '12345678U', 'invalidFormat'],
  ['dni', '1234567Z', 'invalidFormat'],
  ['nie', 'X-1234567-L', undefined],
  ['nie', 'X1234567L', 'invalidFormat'],
  ['postCode', 'sw1A1AA', undefined],
  ['postCode', 'SW1A 1AA', undefined],
  ['postCode', '1000-001', undefined],
  ['postCode', '-', 'invalidFormat'],
  ['postCode', '69_001', 'invalidFormat'],
  ['birthdate', '01/01/1900', undefined],
  ['birthdate', '31/12/1899', 'early'],
  ['birthdate', '01/05/2027', undefined],
  ['birthdate', '02/05/2027', 'late'],
  ['birthdate', '1990-03-12', 'invalidBirthDateFormat'],
  ['birthdate', '', 'fieldRequired'],
])('the %s %j gives %s', (field, value, key) => {
  expect(validateWithSchema(rules, { [field]: value })?.[field]).toBe(key);
});
