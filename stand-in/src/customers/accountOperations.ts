import type { APITypes } from '@zenta/core';
import { createHash } from 'node:crypto';
import {
  anyRecord,
  day,
  email,
  filledText,
  flag,
  listOf,
  oneOf,
  optional,
  orEmpty,
  record,
  text,
  where,
} from '../frame/input';
import { sendMail } from '../frame/mails';
import type { Call, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { invent } from '../frame/world';
import { pageAddress } from '../pages/layout';
import { cardToken, obfuscated } from '../payment/cards';
import { accountOf, changePassword, documentOf, knowsPassword } from './accounts';
import { endSessions } from './sessions';
import { signOnCallback } from './signOnPages';

const TEMPORARY_PASSWORD = 'Tempo-2026';
const MOST_JOURNEYS = 3;

export const accountOperations = {
  getAccount: {
    route: 'GET /Crm/getAccount',
    bearer: 'C',
    handle: call => documentOf(call, accountOf(call)),
  },

  updateAccount: {
    route: 'PUT /Crm/updateAccount',
    bearer: 'C',
    handle(call) {
      const account = accountOf(call);
      const { email, notConfirmed, updatable } = account.document;
      const pages = { logoutUrl: undefined, changePwdUrl: undefined };
      account.document = { ...sentDocument(call), email, notConfirmed, updatable, ...pages };
      return documentOf(call, account);
    },
  },

  deleteAccount: {
    route: 'DELETE /Crm/deleteAccount',
    bearer: 'C',
    handle(call) {
      const { email } = accountOf(call).document;
      call.state.accounts.delete(email);
      endSessions(call, session => session.email === email);
      return {};
    },
  },

  crmUpdatePassword: {
    route: 'POST /Crm/updatePassword',
    bearer: 'C',
    handle(call) {
      const body = call.body({ email, currentPassword: text, password: filledText });
      const account = accountOf(call);
      if (body.email !== account.document.email) refuse(400, 'Not the email of this account');
      if (!knowsPassword(account, body.currentPassword))
        refuse(400, 'Wrong current password', { code: 1033 });

      changePassword(account, body.password);
      return documentOf(call, account);
    },
  },

  newPassword: {
    route: 'POST /Crm/newPassword',
    bearer: 'P',
    handle(call) {
      const { email: to } = call.body({ email });
      const account = call.state.accounts.get(to);
      // The same response for an unknown address, so that nobody learns who has an account.
      if (!account) return;

      const securityCode = invent(call, 12);
      account.securityCode = securityCode;
      account.temporaryPassword = TEMPORARY_PASSWORD;
      sendMail(
        call,
        { email: to, language: call.language },
        {
          subject: ['Votre mot de passe temporaire', 'Your temporary password'],
          path: '/user-account/deep-link/change-password',
          query: { e: to, securityCode },
          code: TEMPORARY_PASSWORD,
        },
      );
    },
  },

  crmConfirmNewPassword: {
    route: 'POST /Crm/confirmNewPassword',
    bearer: 'P',
    handle(call) {
      const { securityCode } = call.body({ securityCode: text });
      const account =
        [...call.state.accounts.values()].find(each => each.securityCode === securityCode) ??
        refuse(400, call.t('Ce code est inconnu ou a déjà servi', 'Unknown or used code'));
      account.securityCode = undefined;
      return documentOf(call, account);
    },
  },

  crmPaymentToken: {
    route: 'POST /Crm/paymentToken',
    bearer: 'C',
    handle(call) {
      const { encryptedData: lastDigits } = call.body({
        encryptedData: cardToken,
        paymentMethod: text,
      });
      return { obfuscatedCardNumber: obfuscated(lastDigits) };
    },
  },

  getCreateConnectUrlAPI: {
    route: 'GET /Crm/getCreateConnectUrl',
    bearer: 'P',
    handle: call => ({ createConnectUrl: pageAddress(call, '/connect/create') }),
  },

  checkMailVarnConnectAPI: {
    route: 'POST /crm/checkConnect',
    bearer: 'P',
    handle(call): APITypes.CheckConnectResult {
      const query = call.body({ email });
      const account = call.state.accounts.get(query.email);
      // Terms to accept, but no single sign-on: that is how this response says "no account".
      const plain = { isConnect: false, needCgu: !account, needWarning: false };

      if (account?.logIn === 'passwordThenMigration')
        return { ...plain, createConnectUrl: pageAddress(call, '/connect/migrate', query) };
      if (account?.logIn !== 'singleSignOn') return plain;

      const redirect_uri = signOnCallback(call);
      return {
        isConnect: true,
        needCgu: !!account.needCgu,
        needWarning: !!account.needWarning,
        connectUrl: pageAddress(call, '/connect/login', { ...query, redirect_uri }),
      };
    },
  },

  getNotificationInfo: {
    route: 'GET /AfterSale/notificationInfo',
    bearer: ['C', 'B'],
    handle(call) {
      const { caller } = call;
      const who = caller.kind === 'booking' ? caller.bookingNumber : accountOf(call).document.email;
      const key = (use: string) =>
        createHash('sha256').update(`${use} ${who}`).digest('hex').slice(0, 32);
      return {
        customId: key('inbox'),
        inboxAuthenticationKeyIos: key('ios'),
        inboxAuthenticationKeyAndroid: key('android'),
      };
    },
  },
} satisfies Operations;

const journeys = listOf(record({ name: text, origin: text, destination: text }));

const checkDocument = record({
  firstName: optional(text),
  lastName: optional(text),
  gender: orEmpty(oneOf('F', 'M')),
  dateOfBirth: orEmpty(day),
  phoneNumber: optional(text),
  postalCode: optional(text),
  favouriteOrigin: optional(text),
  favouritePassengers: optional(
    listOf(record({ firstName: text, lastName: text, dateOfBirth: orEmpty(day) })),
  ),
  externalReferences: record({
    favouriteJourneys: optional(
      where(journeys, `${MOST_JOURNEYS} at most`, ({ length }) => length <= MOST_JOURNEYS),
    ),
    favouritePaymentCards: optional(listOf(record({ obfuscatedCardNumber: text }))),
    mailOptinPartn: optional(flag),
    mailOptoutZenta: optional(flag),
  }),
});

/** The fields that the server knows are checked. The rest is stored unchanged. */
function sentDocument(call: Call) {
  call.bodyAs(checkDocument);
  const sent = call.bodyAs(anyRecord) as unknown as APITypes.UserAccount;
  sent.favouritePassengers ??= [];
  sent.externalReferences.favouriteJourneys ??= [];
  sent.externalReferences.favouritePaymentCards ??= [];
  return sent;
}
