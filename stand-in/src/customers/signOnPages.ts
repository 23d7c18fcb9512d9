// The pages of the single sign-on, which the app shows in a web view.
import { email, filledText, oneOf, optional, text } from '../frame/input';
import { deepLink, screenPath } from '../frame/links';
import type { Call, Page } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { invent, type World } from '../frame/world';
import { html } from '../pages/html';
import { address, choices, leaveFor, page } from '../pages/layout';
import { changePassword } from './accounts';
import { newAccount, SEED_PASSWORD } from './seedAccounts';

export interface SignOn {
  email: string;
  rememberMe: boolean;
}

const COOKIE = 'zenta_connect';

export const signOnCallback = (world: World) => deepLink(world, '/connect/callback');

export const signOnPages: Page[] = [
  {
    route: 'GET /connect/login',
    show(call) {
      const { t } = call;
      const { email } = accountInQuery(call).document;
      const signOn = call.state.signOns.get(call.cookies.get(COOKIE) ?? '');
      if (signOn?.email === email) return leaveWithCode(call, signOn);

      const buttons = {
        'log-in': t('Se connecter', 'Log in'),
        'log-in-without-code': t('Se connecter sans code', 'Log in without a code'),
        'give-up': t('Abandonner', 'Give up'),
      };
      const content = html`
        <p>${t('Vous vous connectez en tant que', 'You are logging in as')} <b>${email}</b>.</p>
        ${choices(buttons, rememberMeField(call))}
      `;
      return page(call, t('Connexion', 'Log in'), content);
    },
  },
  {
    route: 'POST /connect/login',
    show(call) {
      const { email } = accountInQuery(call).document;
      const { choice, remember } = call.body({
        choice: oneOf('log-in', 'log-in-without-code', 'give-up'),
        remember: optional(text),
      });
      if (choice === 'give-up') return leaveFor(call, `${signOnCallback(call)}?error=given_up`);
      if (choice === 'log-in-without-code') return leaveFor(call, `${signOnCallback(call)}?code=`);

      const id = invent(call, 24);
      const signOn = { email, rememberMe: !!remember };
      call.state.signOns.set(id, signOn);
      call.cookies.set(COOKIE, id);
      return leaveWithCode(call, signOn);
    },
  },
  {
    route: 'POST /connect/api/accounts/{id}/rememberMe',
    show: () => new Response(null, { status: 204 }),
  },

  {
    route: 'GET /connect/logout',
    show(call) {
      endSignOn(call);
      return leaveFor(call, deepLink(call, screenPath(call.language, '/logout')));
    },
  },

  {
    route: 'GET /connect/create',
    show(call) {
      const { t } = call;
      const fields = html`
        ${field('email', t('E-mail', 'Email'), 'ines@example.test', 'email')}
        ${field('firstName', t('Prénom', 'First name'), 'Inès')}
        ${field('lastName', t('Nom', 'Last name'), 'Garnier')}
      `;
      const form = choices({ create: t('Créer mon compte', 'Create my account') }, fields);
      return page(call, t('Créer un compte', 'Create an account'), form);
    },
  },
  {
    route: 'POST /connect/create',
    show(call) {
      const { t, state } = call;
      const person = call.body({ email, firstName: filledText, lastName: filledText });
      if (state.accounts.has(person.email))
        refuse(409, t('Cette adresse a déjà un compte.', 'This address has an account already.'));

      const account = newAccount(
        { ...person, phoneNumber: '', postalCode: '' },
        { logIn: 'singleSignOn' },
      );
      state.accounts.set(person.email, account);
      return donePage(call, t('Votre compte est créé', 'Your account is ready'));
    },
  },

  {
    route: 'GET /connect/migrate',
    show(call) {
      const { t } = call;
      const content = html`
        <p>
          <b>${accountInQuery(call).document.email}</b>
          ${t('devient votre identifiant unique.', 'becomes your single sign-on.')}
        </p>
        ${choices({ activate: t('Activer mon identifiant', 'Activate') })}
      `;
      return page(call, t('Un seul identifiant', 'One log-in for everything'), content);
    },
  },
  {
    route: 'POST /connect/migrate',
    show(call) {
      const account = accountInQuery(call);
      account.logIn = 'singleSignOn';
      account.document.externalReferences.accountStatus = 'MIGRATED';
      return donePage(call, call.t('Votre identifiant est actif', 'Your log-in is active'));
    },
  },

  {
    route: 'GET /connect/password',
    show(call) {
      const { t } = call;
      const form = choices(
        { change: t('Modifier', 'Change'), 'give-up': t('Abandonner', 'Give up') },
        field('password', t('Nouveau mot de passe', 'New password'), SEED_PASSWORD, 'password'),
      );
      return page(call, t('Modifier le mot de passe', 'Change the password'), form);
    },
  },
  {
    route: 'POST /connect/password',
    show(call) {
      if (call.body({ choice: oneOf('change', 'give-up') }).choice === 'change')
        changePassword(accountInQuery(call), call.body({ password: filledText }).password);
      return leaveFor(call, call.query({ redirect_uri: address }).redirect_uri);
    },
  },
];

const accountInQuery = (call: Call) =>
  call.state.accounts.get(call.query({ email }).email) ??
  refuse(404, call.t('Aucun compte pour cette adresse.', 'No account for this address.'));

export function endSignOn({ state, cookies }: Call) {
  state.signOns.delete(cookies.get(COOKIE) ?? '');
  cookies.clear(COOKIE);
}

/** Always to the app, whatever `redirect_uri` says: the code opens the account. */
function leaveWithCode(call: Call, signOn: SignOn) {
  const code = invent(call, 24);
  call.state.signOnCodes.set(code, signOn);
  return leaveFor(call, `${signOnCallback(call)}?code=${code}`);
}

const field = (name: string, label: string, value: string, type = 'text') =>
  html`<label>
    ${label} <input id="${name}" name="${name}" type="${type}" value="${value}" />
  </label>`;

/** On iOS the page reports the choice by a request, which the app watches and may send again. */
const rememberMeField = ({ t }: Call) => html`
  <label>
    <input id="remember" name="remember" type="checkbox" />
    ${t('Rester connecté', 'Stay logged in')}
  </label>
  <script>
    document.getElementById('remember').onchange = ({ target }) => {
      if (!/iPhone|iPad/.test(navigator.userAgent)) return;
      const request = new XMLHttpRequest();
      request.open('POST', '/sales/connect/api/accounts/me/rememberMe');
      request.send(JSON.stringify({ rememberMe: target.checked }));
    };
  </script>
`;

function donePage(call: Call, title: string) {
  const next = call.t('Fermez cette page, puis connectez-vous.', 'Close this page, then log in.');
  return page(call, title, html`<p id="done">${next}</p>`);
}
