import type { APITypes } from '@zenta/core';
import type { Booking } from '../bookings/booking';
import { checkPayable, leavePending, makeFirm } from '../bookings/life';
import { billOf } from '../bookings/money';
import { oneOf } from '../frame/input';
import type { Call, Page } from '../frame/operation';
import { Refusal, refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { html } from '../pages/html';
import { choices, leaveFor, page, pageAddress } from '../pages/layout';
import { displayEuros } from '../railway/fares';

export interface CardToKeep {
  email: string;
  card: APITypes.FavouritePaymentCard;
}

/** A payment that waits for the holder of the card. */
export interface Challenge {
  bookingNumber: string;
  amount: number;
  returnUrl: string;
  pendingUrl: string;
  errorUrl: string;
  hasSecondStep: boolean;
  cardToKeep?: CardToKeep;
}

export function keepCard({ state }: World, { email, card }: CardToKeep) {
  const references = state.accounts.get(email)?.document.externalReferences;
  if (!references) return;

  const others = references.favouritePaymentCards.filter(
    ({ name, obfuscatedCardNumber }) =>
      name !== card.name || obfuscatedCardNumber !== card.obfuscatedCardNumber,
  );
  references.favouritePaymentCards = [...others, card];
}

const challengeOf = (call: Call) =>
  call.state.challenges.get(call.param('id')) ??
  refuse(404, call.t('Ce paiement est terminé.', 'This payment has ended.'));

/** While the page was open, the booking may have run out, changed its price or been paid. */
function isStillDue(world: World, booking: Booking, { amount }: Challenge) {
  try {
    checkPayable(world, booking);
  } catch (failure) {
    if (failure instanceof Refusal) return false;
    throw failure;
  }
  return billOf(world, booking).toPay === amount;
}

function ask(call: Call, title: string) {
  const { t } = call;
  const { bookingNumber, amount } = challengeOf(call);
  const buttons = choices({
    accept: t('Accepter', 'Accept'),
    pending: t('Laisser en attente', 'Leave pending'),
    refuse: t('Refuser', 'Refuse'),
  });
  const summary = `${t('Réservation', 'Booking')} ${bookingNumber} · ${displayEuros(call, amount)}`;
  return page(
    call,
    title,
    html`<p>${summary}</p>
      ${buttons}`,
  );
}

const choiceIn = (call: Call) => call.body({ choice: oneOf('accept', 'pending', 'refuse') }).choice;

function end(call: Call) {
  const challenge = challengeOf(call);
  const choice = choiceIn(call);
  const booking = call.state.bookings.get(challenge.bookingNumber);
  call.state.challenges.delete(call.param('id'));
  if (choice === 'refuse' || !booking || !isStillDue(call, booking, challenge))
    return leaveFor(call, challenge.errorUrl);

  if (challenge.cardToKeep) keepCard(call, challenge.cardToKeep);
  if (choice === 'accept') makeFirm(call, booking);
  else leavePending(call, booking);
  return leaveFor(call, choice === 'accept' ? challenge.returnUrl : challenge.pendingUrl);
}

export const securePages: Page[] = [
  { route: 'GET /secure/{id}', show: call => ask(call, '3-D Secure') },
  {
    route: 'POST /secure/{id}',
    show(call) {
      const { hasSecondStep, returnUrl } = challengeOf(call);
      if (!hasSecondStep || choiceIn(call) !== 'accept') return end(call);

      // Not encoded, on purpose: the app must not confuse this address with the return address
      // inside it.
      const step = pageAddress(call, `/secure/${call.param('id')}/check`);
      return leaveFor(call, `${step}&next=${returnUrl}`);
    },
  },
  {
    route: 'GET /secure/{id}/check',
    show: call => ask(call, call.t('Une dernière vérification', 'One last check')),
  },
  { route: 'POST /secure/{id}/check', show: end },
];
