// A change that the app has given up after 30 seconds is made all the same, 10 seconds later.
import { act, fireEvent, screen } from '@testing-library/react-native';
import { payWith } from '#app/testing/cardForm';
import { customer, pass, press } from '#app/testing/startApp';
import { shows, startAt, tick } from './checkout/testing/checkout';

type Sale = Awaited<ReturnType<typeof startAt>>;

const asCustomer = { customer: customer() };
const CHOOSE = /^Choose , ZENTA PLUS/;

async function tap(testID: string | RegExp, position = 0) {
  fireEvent.press(screen.getAllByTestId(testID).at(position)!);
  await pass();
}

async function giveUp({ standIn }: Sale, path: string, send: () => Promise<void>) {
  standIn.play({ match: { path }, play: 'lateWork', ms: 40_000 });
  await send();
  await pass(30_000);
  if (shows('Refresh')) await tap('refresh-button');
}

const untilMade = () => pass(10_000);

async function chooseAnotherTrain() {
  const sale = await startAt('PackageSelection', {
    ...asCustomer,
    sale: { direction: 'inbound', inboundInDays: 20 },
  });
  await giveUp(sale, '*/addinboundbooking', () => press(CHOOSE));
  await press(/back/i);
  await tap(/^JourneyItem-/, 1);
  await press(CHOOSE);
  return sale;
}

async function enter(label: RegExp, text: string) {
  const isField = ({ type }: { type: unknown }) => type === 'TextInput';
  const field = screen.getAllByLabelText(label).find(isField)!;
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
  // An address is checked first.
  await pass();
}

const correct = (label: RegExp, first: string, second: string) => async () => {
  const sale = await startAt('ContactForm', asCustomer);
  await press(/^Who is booking/);
  await enter(label, first);
  await giveUp(sale, '*/updatecontacts', () => press('Confirm'));
  await enter(label, second);
  await press('Confirm');
  await press('Continue without choosing');
  return sale;
};

const correctName = correct(/^First name/, 'Alicia', 'Alice');
const correctEmail = correct(/^Email address/, 'alcie@example.test', 'alice@example.test');

async function addBag() {
  const sale = await startAt('CartSummary');
  act(() => sale.modals.navigate('AddAdditionalOptions'));
  await pass();
  await tap('luggagePlusButton');
  await giveUp(sale, '*/addOptions', () => tap('submitButton'));
  return sale;
}

async function chooseSeat() {
  fireEvent(screen.getByTestId('floor-plan', { includeHiddenElements: true }), 'loadEnd');
  fireEvent.press(screen.getAllByRole('button', { name: /^\d+ - / })[0]!);
  await press(/^Confirm/);
}

async function giveUpSeat() {
  const options = [{ id: 'luggage', quantity: 1 }];
  const sale = await startAt('SeatMap', { ...asCustomer, sale: { options } });
  await chooseSeat();
  await press(/back/i);
  await press('Start again');
  await giveUp(sale, '*/backOption', () => press('Continue without choosing'));
  return sale;
}

const acceptTerms = () => tick(/^I have read and accept/);

async function payByCard() {
  await acceptTerms();
  await press('Pay by card');
  await untilMade();
  await payWith();
}

async function applyVoucher() {
  fireEvent.changeText(screen.getByPlaceholderText('Enter your code'), 'AVOIR500');
  await press('Apply');
}

async function payByVoucher() {
  await applyVoucher();
  await acceptTerms();
  await untilMade();
  await press('Continue');
}

async function chooseSeatAndPay() {
  await untilMade();
  await press(/back/i);
  await chooseSeat();
  await payByCard();
}

async function addVoucher() {
  await untilMade();
  await applyVoucher();
}

async function addBagInCart({ modals }: Sale) {
  await untilMade();
  act(() => modals.navigate('AddAdditionalOptions'));
  await pass();
  await tap('luggagePlusButton');
  await tap('submitButton');
}

async function confirmOptions() {
  await untilMade();
  await press('Confirm my basket');
}

async function confirmContacts() {
  await press('Confirm my basket');
  await untilMade();
  await press('Confirm');
}

it.each([
  ['another train, at the options', chooseAnotherTrain, confirmOptions, 'OptionsSelection'],
  ['another train, at the contacts', chooseAnotherTrain, confirmContacts, 'CartSummary'],
  ['a corrected name, at the payment', correctName, payByCard, 'CartSummary'],
  ['a corrected e-mail, at the payment', correctEmail, payByCard, 'ContactForm'],
  ['a corrected name, with a seat', correctName, chooseSeatAndPay, 'CartSummary'],
  ['a corrected name, at a voucher', correctName, addVoucher, 'CartSummary'],
  ['a corrected name, at a bag', correctName, addBagInCart, 'CartSummary'],
  ['a bag that could not be added, at the cart', addBag, payByVoucher, 'CartSummary'],
  ['a seat given up, at the confirmation', giveUpSeat, payByVoucher, 'CartSummary'],
])(
  'tells a traveller who pays or goes on after %s, and takes nothing',
  async (_, change, goOn, page) => {
    const sale = await change();
    await goOn(sale);
    expect(shows('Your booking has changed')).toBe(true);

    await press('OK');
    expect(app.currentRoute()?.name).toBe(page);
    expect(sale.booked()?.isFirm).toBe(false);
  },
);
