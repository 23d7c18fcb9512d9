import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, webPage } from '#app/phone/testing';
import type { Scene } from '#app/steering/scene';
import { customer, pass, startApp } from '#app/testing/startApp';
import { queryParameter } from '../queryParameter';

export const type = (testID: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(testID), text);

export async function pressId(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await pass();
}

/** The web page that is shown tries to load an address. Says whether it was allowed to. */
export async function load(url?: string, isTopFrame?: boolean) {
  let isAllowed = false;
  act(() => void (isAllowed = webPage().load(url, isTopFrame)));
  await pass();
  return isAllowed;
}

export const isLoggedIn = () => app.select(Store.User.selectors.isLoggedInSelector);

/** The logins and logouts that were sent to analytics. */
export const authEvents = () =>
  callsOf('firebaseAnalytics', 'logEvent')
    .map(([name]) => name)
    .filter(name => name === 'login' || name === 'logout');

export const CONSENTING = { consentGiven: ['C0002', 'C0003', 'C0004', 'C0005'] };

/** Logs in on the stand-in's page of the single sign-on. Returns the address that it leaves for. */
export async function signOn(pageUrl = webPage().props.uri) {
  const response = await fetch(pageUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'choice=log-in',
  });
  const [address = ''] = /https:[^"]*\?code=\w+/.exec(await response.text()) ?? [];
  return address;
}

/** Starts the app with a customer of the single sign-on, and opens a route. */
export async function startSignedOn(name: string, open: Scene['open']) {
  const started = await startApp({ phone: CONSENTING });
  const { email } = customer(name);
  await act(async () => {
    const check = { email, recaptchaToken: 'token' };
    const result = await app.request(Store.VarnConnect.actions.checkMailVarnConnect, check);
    const code = queryParameter(await signOn(result?.connectUrl), 'code') ?? '';
    await app.request(Store.User.actions.login, { email, code });
    await app.setScene({ open });
  });
  await pass();
  return started;
}
