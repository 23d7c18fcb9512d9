import { lyon, paris } from '#core/booking/testing/records';
import { load as loadPhoneNumbers } from '#core/utils/phone';
import * as Validators from '.';
import { NO_KEY, type Validator } from './rule';

const { afterSale, trafficInfo, vedereviro } = Validators;
const email = 'ada@example.org';
const date = '2027-05-01';

beforeAll(loadPhoneNumbers);
// The last evening of May on the device, June in Paris.
beforeAll(() => jest.useFakeTimers({ now: new Date('2027-05-31T22:00:00-04:00') }));

const forms = {
  card: [
    Validators.creditCard,
    {
      cardNumber: '4111 1111 1111 1111',
      expirationDate: '12/40',
      cryptogram: '123',
      cardBrand: 'CB',
    },
  ],
  discountCard: [
    Validators.discountCard([undefined, { serialNumber: '2160000001' }]),
    { cardType: 'C01', cardNumber: '2161234567' },
  ],
  options: [Validators.options([{ id: 'pram', maxQuantity: 2 }]), { options: [] }],
  orientation: [Validators.orientation.validate, {}],
  terms: [Validators.terms, { acknowledged: true }],
  credentials: [afterSale.bookingCredentialsByEmail, { email, bookingNumber: 'AB12CD' }],
  resendTicket: [
    afterSale.resendTicket,
    { origin: paris, destination: lyon, departureDate: date, email },
  ],
  changeStations: [afterSale.changeStations, { origin: lyon, destination: paris }],
  seller: [vedereviro.sellerSignUp, { consent: true }],
  train: [values => trafficInfo(values, 'serviceNumber'), { serviceNumber: 'ABCD', date }],
  itinerary: [
    values => trafficInfo(values, 'itinerary'),
    { origin: paris, destination: lyon, date },
  ],
  station: [values => trafficInfo(values, 'other'), { station: paris, time: '05:00:00', date }],
} satisfies Record<string, [Validator, object]>;

const pram = (quantity: unknown) => ({ id: 'pram', quantity });

it.each<[keyof typeof forms, string, unknown, unknown]>([
  ['card', 'cardNumber', '4111 1111 1111 1112', 'invalidCreditCardFormat'],
  ['card', 'cardNumber', '3782 822463 10005', 'invalidCreditCardFormat'],
  ['card', 'cardNumber', '0000 4111 1111 1111 1111', 'invalidCreditCardFormat'],
  ['card', 'cardNumber', '5062 7300 0000 0001', 'invalidCreditCartType'],
  ['card', 'cardNumber', '2309 8406 9999 9999', 'invalidCreditCartType'],
  ['card', 'cardNumber', '2309 8407 0000 0006', undefined],
  ['card', 'cardNumber', '5062 7300 0000 0000 002', undefined],
  ['card', 'cardNumber', 'none', 'mandatory'],
  ['card', 'expirationDate', '05/27', undefined],
  ['card', 'expirationDate', '04/27', 'invalidExpirationDate'],
  ['card', 'expirationDate', '01/41', 'invalidExpirationDate'],
  ['card', 'expirationDate', '13/30', 'invalidExpirationDate'],
  ['card', 'cryptogram', 123, 'invalidFormat'],
  ['card', 'cardBrand', '', 'mandatory'],
  ['discountCard', 'cardNumber', '2160000001', 'invalidCard'],
  ['discountCard', 'cardNumber', '2171234567', 'invalidCard'],
  ['discountCard', 'cardNumber', '216123456', 'invalidCard'],
  ['discountCard', 'extra', 1, NO_KEY],
  ['options', 'options', [pram(2), { id: 'not offered', quantity: 99 }], undefined],
  ['options', 'options', [pram(0), pram('3')], [undefined, 'maxOptions']],
  ['options', 'options', [pram(-1)], [{ quantity: 'minOptions' }]],
  ['orientation', 'affiliateCode', '', NO_KEY],
  ['terms', 'acknowledged', false, 'cgv'],
  ['credentials', 'bookingNumber', 'AB-123', 'invalidReservationCardFormat'],
  ['credentials', 'extra', 1, NO_KEY],
  [
    'resendTicket',
    'destination',
    { UICStationCode: 'anywhere' },
    { UICStationCode: 'destinationNotConnected' },
  ],
  ['resendTicket', 'departureDate', '', 'invalidFormat'],
  ['resendTicket', 'departureDate', undefined, 'fieldRequired'],
  ['changeStations', 'origin', undefined, 'fieldRequired'],
  ['seller', 'consent', false, 'invalidConsent'],
  ['train', 'serviceNumber', '780', 'invalidTrainNumber'],
  ['train', 'serviceNumber', '', 'fieldRequired'],
  ['train', 'date', '2027-02-31', undefined],
  ['train', 'date', '2027-13-01', 'dateRequired'],
  ['itinerary', 'destination', undefined, 'fieldRequired'],
  ['station', 'station', undefined, 'fieldRequired'],
  ['station', 'time', '5h', NO_KEY],
])('the form %s with the %s %j gives %j', (form, field, value, error) => {
  const [validate, values] = forms[form];

  expect(validate({ ...values, [field]: value })).toEqual(error && { [field]: error });
});

describe('untrusted input', () => {
  const { user, journeySearchQuery, contactInfo } = Validators;
  const { setPassword, mailVarnConnect, ...accountForms } = user;
  const validators: ((values: never) => unknown)[] = [
    ...Object.values(forms).map(([validate]) => validate),
    ...Object.values(accountForms),
    setPassword.validateForm(email),
    mailVarnConnect(false),
    values => Validators.journeySearch(values, date),
    journeySearchQuery.validate,
    Validators.journeySearchPAX.validate,
    Validators.journeySearchWheel.validate,
    Validators.customer,
    contactInfo.validator({ adults: 1, children: 0 }, date),
  ];
  const junk = [null, 7, 'text', true, [null], Object.create(null), new Date(NaN)];

  /** A record that holds this value in whichever field is read, the wheelchair mode apart. */
  const everywhere = (value: unknown) =>
    new Proxy({}, { get: (_, field) => (field === 'wheelchairUser' ? undefined : value) });

  it.each(junk.map(value => [value]))('never throws: %j', value => {
    const nested = [value, everywhere(value), everywhere([value]), everywhere(everywhere(value))];

    for (const values of nested) {
      for (const validate of validators) expect(() => validate(values as never)).not.toThrow();
      expect(() =>
        journeySearchQuery.sanitize(values, { stations: [paris], disabilities: [] }),
      ).not.toThrow();
    }
  });

  it.each([[undefined], [null], ['text'], [[]]])('is refused when it is no record: %j', values => {
    expect(validators.filter(validate => validate(values as never) === undefined)).toEqual([]);
  });
});
