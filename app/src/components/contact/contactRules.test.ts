import { type Customer, editableCustomerInputs, type PassengerRow } from './contactValues';
import { knownPeople, optionsOfRow, rowFor } from './passengers/passengerChoices';
import { showsIdentityFields } from './passengers/passengerRowModel';

const ada: Customer = {
  gender: 'F',
  firstName: 'Ada',
  lastName: 'Morel',
  birthdate: '12/03/1990',
  email: 'ada@example.org',
  phoneNumber: '+33639980892',
  postCode: '',
};
const basileRow: PassengerRow = {
  id: 'passenger_1',
  type: 'A',
  disabilityType: 'NH',
  gender: 'M',
  firstName: 'Basile',
  lastName: 'Morel',
  birthdate: '01/01/1988',
  email: 'basile@example.org',
  phoneNumber: '+33639980001',
  allowsWhatsApp: false,
  isCustomer: false,
  toBeSaved: true,
};
const people = knownPeople('adults', [
  { gender: 'M', firstName: 'Paul', lastName: 'Martin', dateOfBirth: '03/11/1988' },
]);

it.each([
  ['in a sale', { canUpdateContactForm: true, isAfterSale: false }, Object.keys(ada)],
  [
    'after the sale',
    { canUpdateContactForm: true, isAfterSale: true },
    ['phoneNumber', 'postCode'],
  ],
  [
    'of a locked booking',
    { canUpdateContactForm: false, isAfterSale: true },
    ['phoneNumber', 'postCode'],
  ],
])("the buyer's fields that can be edited %s", (_, mode, fields) => {
  const editable = Object.entries(editableCustomerInputs(ada, mode)).filter(([, holds]) => holds);
  expect(editable.map(([field]) => field).sort()).toEqual([...fields].sort());
});

it('offers nobody whom another row has taken', () => {
  const typesIn = (row: number) =>
    optionsOfRow(people, ['passenger_1', 'New', 'passenger_2'], row).map(({ type }) => type);

  expect([0, 1, 2].map(typesIn)).toEqual([['Me', 'New'], ['New'], ['Favourite', 'New']]);
});

it("clears the previous passenger's data from a row that gets another", () => {
  const rows = optionsOfRow(people, [], 0).map(option => rowFor(option, basileRow, ada));

  expect(rows).toMatchObject([
    {
      gender: 'F',
      firstName: 'Ada',
      email: ada.email,
      phoneNumber: ada.phoneNumber,
      isCustomer: true,
      toBeSaved: false,
    },
    {
      gender: 'M',
      firstName: 'Paul',
      birthdate: '03/11/1988',
      email: '',
      phoneNumber: '',
      toBeSaved: false,
    },
    { gender: null, firstName: '', lastName: '', birthdate: '', email: '', phoneNumber: '' },
  ]);
});

it.each<[string, Partial<Parameters<typeof showsIdentityFields>[0]>, boolean]>([
  ["a guest's passenger", {}, true],
  ['a guest who travels', { isSelf: true }, false],
  ['nobody chosen yet', { hasChoiceList: true }, false],
  ['the customer', { hasChoiceList: true, chosen: 'Me' }, false],
  ['a favourite', { hasChoiceList: true, chosen: 'Favourite' }, true],
  ['a new passenger', { hasChoiceList: true, chosen: 'New' }, true],
  [
    'the customer, in error after the sale',
    { isSelf: true, chosen: 'Me', needsCorrection: true },
    true,
  ],
])('the identity fields of %s', (_, situation, areShown) => {
  const plain = { isSelf: false, hasChoiceList: false, needsCorrection: false };
  expect(showsIdentityFields({ ...plain, ...situation })).toBe(areShown);
});
