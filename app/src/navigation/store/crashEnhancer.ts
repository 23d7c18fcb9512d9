import { type CommonTypes, settings } from '@zenta/core';
import { crashReports } from '#app/phone/crashes/crashReports';

// Tokens and other secrets, tickets, and URLs, which may contain any of them.
const SECRET_KEY = /token|password|key|encrypted|billetText|qrCode|url$/i;

// Whoever reads the code of a voucher can spend it, and the texts about one may quote it.
const VOUCHER_KEY = /voucher/i;

const isSecret = (key: string, value: unknown) =>
  (VOUCHER_KEY.test(key) && typeof value !== 'number') ||
  (typeof value === 'string' && (SECRET_KEY.test(key) || /@|%40/.test(value)));

// It runs after every action, which leaves most of the state as it was.
const cleaned = new WeakMap<object, object>();

function withoutSecrets(node: object): object {
  const known = cleaned.get(node);
  if (known) return known;

  const entries = Object.entries(node)
    .filter(([key, value]) => !isSecret(key, value))
    .map(([key, value]) => [
      key,
      typeof value === 'object' && value ? withoutSecrets(value) : value,
    ]);
  const clean = Array.isArray(node)
    ? entries.map(([, value]) => value)
    : Object.fromEntries(entries);
  cleaned.set(node, clean);
  return clean;
}

export const crashEnhancer = () =>
  crashReports.storeEnhancer<CommonTypes.RootState>({
    actionTransformer: ({ type }) => ({ type }),
    stateTransformer: state => (settings.ENV === 'production' ? null : withoutSecrets(state)),
    scopeFromState(scope, { user, sale, afterSale }) {
      scope.setTag('user.isAuth', user.auth.data?.isAuthenticated ? 'True' : 'False');
      scope.setTag('bookingNumberSale', sale.booking.data?.bookingNumber);
      scope.setTag('bookingNumberAfterSale', afterSale.booking.data?.bookingNumber);
    },
  });
