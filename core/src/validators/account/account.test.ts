import { load as loadPhoneNumbers } from '#core/utils/phone';
import { NO_KEY, type Validator } from '#core/validators/rule';

beforeAll(loadPhoneNumbers);

// Two birth-date bounds are fixed when the rules load.
jest.useFakeTimers({ now: new Date('2027-05-01T12:00:00Z') });
const { user, isValid }: typeof import('#core/validators') = require('#core/validators');

describe('a new password', () => {
  const email = 'a-b@c.fr';
  const currentPassword = 'Former1!';

  it.each<[string, string[]]>([
    ['Abcdef1!', []],
    ['Abcdef1é', []],
    ['Abcde1!', ['passwordMinLength']],
    ['ABCDEF1é', ['passwordWithLowerLetter']],
    ['abcdefg_', ['passwordWithUpperletter', 'passwordWithDigit']],
    ['Abcdefg1', ['passwordWithSpecialChar']],
    ['Abcdef1!#', ['passwordWithSpecialChar']],
    ['A1a-b@c.fr', ['passwordWithSpecialChar', 'passwordMustNotIncludeEmail']],
    ['A1a-b@c_fr', []],
    ['Former1!', ['passwordMustDifferFromPreviousPassword']],
  ])('%s breaks %j', (password, broken) => {
    const rules = user.setPassword.getPasswordStrengthRules({ password, currentPassword, email });

    expect(rules.filter(rule => !rule.isValid).map(rule => rule.key)).toEqual(broken);
  });

  it.each([
    ['Former1!', 'Abcdef1!', 'Abcdef1!', undefined],
    ['Former1!', 'Abcde1!', 'Abcde1!', { password: 'unsecurePassword' }],
    ['Former1!', 'Ab1!ada@home', 'Ab1!ada@home', { password: 'unsecurePassword' }],
    ['weak', 'weak', 'weak', { password: 'passwordMustDifferFromPreviousPassword' }],
    ['Former1!', 'Abcdef1!', 'abcdef1!', { confirmPassword: 'passwordMismatch' }],
    [
      '',
      '',
      '',
      { currentPassword: 'mandatory', password: 'mandatory', confirmPassword: 'mandatory' },
    ],
  ])('from %j to %j, confirmed as %j', (current, password, confirmPassword, errors) => {
    const validate = user.setPassword.validateForm('ada@home');

    expect(validate({ currentPassword: current, password, confirmPassword })).toEqual(errors);
  });
});

const email = 'ada+train@example.org';
const profile = { firstName: 'Ada', lastName: 'Morel', gender: 'F', dateOfBirth: '12/03/1990' };
const card = { cardNumber: '4111 1111 1111 1111', expirationDate: '12/30', cryptogram: '123' };

const forms = {
  authentication: { email, password: 'x', rememberMe: false },
  updateUserInformation: { ...profile, postalCode: '', phoneNumber: '' },
  userFavouritePassengers: { ...profile, nickname: '', optin: true },
  userFavouriteJourneys: { name: 'Home' },
  userFavouriteOrigin: {},
  userFavouriteCreditCard: { ...card, cardBrand: 'VISA', name: 'Mine' },
  savedCreditCard: { cryptogram: '123', cardNumber: '' },
  importBooking: { email, booking: 'AB12cd' },
  varnConnectCguApprovals: { acceptationCGU: true },
};

it.each<[keyof typeof forms, string, unknown, string | undefined]>([
  ['authentication', 'password', '', 'mandatory'],
  ['authentication', 'rememberMe', undefined, 'fieldRequired'],
  ['updateUserInformation', 'dateOfBirth', '01/05/2012', undefined],
  ['updateUserInformation', 'dateOfBirth', '02/05/2012', 'ageMatchUser'],
  ['updateUserInformation', 'dateOfBirth', '', undefined],
  ['updateUserInformation', 'gender', 'B', 'invalidFormat'],
  ['updateUserInformation', 'gender', '', 'mandatory'],
  ['updateUserInformation', 'gender', null, 'fieldRequired'],
  ['updateUserInformation', 'phoneNumber', '0639', 'invalidPhoneNumberFormat'],
  ['userFavouritePassengers', 'dateOfBirth', '01/05/2028', undefined],
  ['userFavouritePassengers', 'dateOfBirth', '02/05/2028', 'invalidBirthDateFormat'],
  ['userFavouritePassengers', 'dateOfBirth', '', 'fieldRequired'],
  ['userFavouritePassengers', 'optin', false, 'favouritePassengerConsent'],
  ['userFavouriteJourneys', 'name', 'a'.repeat(36), 'nameLong'],
  ['userFavouriteJourneys', 'origin', '', 'mandatory'],
  ['userFavouriteOrigin', 'favouriteOrigin', '', 'mandatory'],
  ['userFavouriteCreditCard', 'name', 'a'.repeat(31), 'invalidFormat'],
  ['userFavouriteCreditCard', 'cardNumber', undefined, 'mandatory'],
  ['savedCreditCard', 'cryptogram', '1234', 'invalidFormat'],
  ['importBooking', 'booking', 'AB-12', 'invalidReservationCardFormat'],
  ['importBooking', 'booking', 'AB-123', 'invalidFormat'],
  ['importBooking', 'extra', 1, NO_KEY],
  ['varnConnectCguApprovals', 'acceptationCGU', undefined, 'cgu'],
  ['varnConnectCguApprovals', 'mailOptinPartn', 'yes', 'invalidFormat'],
])('%s with the %s %j gives %s', (form, field, value, key) => {
  const validate: Validator = user[form];

  expect(validate({ ...forms[form], [field]: value })).toEqual(key && { [field]: key });
});

it('accepts no address while the single sign-on is down', () => {
  expect(isValid(user.mailVarnConnect(false), { email })).toBe(true);
  expect(isValid(user.mailVarnConnect(true), { email })).toBe(false);
});
