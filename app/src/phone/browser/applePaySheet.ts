import type { ApplePayRequest } from '#app/phone/payment/applePayModule.types';
import { button, element } from './element';
import { phone } from './phone';
import { openSheet } from './sheet';

let isOpen = false;

/** Stays open after "Pay" until the app has completed the payment, as a phone's sheet does. */
export function showApplePaySheet(request: ApplePayRequest) {
  if (isOpen) return;
  isOpen = true;

  const { label, total, currencyCode, supportedNetworks } = request;
  const card = element('select', {}, ...supportedNetworks.map(name => element('option', {}, name)));
  const dismiss = () => phone.fire('applePayDismiss');

  const accept = () => {
    pay.disabled = card.disabled = true;
    pay.textContent = 'Paying…';
    phone.fire('applePayAccept', {
      ephemeralPublicKey: 'test-key',
      paymentNetwork: card.value,
      tokenID: `test-${crypto.randomUUID()}`,
    });
  };
  const pay = button('Pay', accept, 'filled');

  const close = openSheet({
    title: 'Apple Pay',
    lang: 'en',
    onEscape: dismiss,
    content: [
      element('p', {}, `${label}: `, element('b', {}, `${total} ${currencyCode}`)),
      element('label', {}, 'Card', card),
      element('div', { className: 'actions' }, button('Close', dismiss), pay),
    ],
  });
  const stop = phone.on('applePayDismiss', () => {
    isOpen = false;
    stop();
    close();
  });
}
