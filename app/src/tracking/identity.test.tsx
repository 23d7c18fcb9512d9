import { act, render, waitFor } from '@testing-library/react-native';
import { settings, Store, Utils } from '@zenta/core';
import { createStandIn, inProcess, SEED_CONTACT, SEED_PASSWORD } from '@zenta/stand-in';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { notificationPermission } from '#app/phone/notifications/notificationPermission';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { getOrCreateUUID } from './installationId';
import pianoTracker, { setInitializationFlag } from './piano';
import { PushIdentity, type PushIdentityHandle } from './push/PushIdentity';
import { UserPropertiesTracker } from './UserPropertiesTracker';

const ALICE = 'alice@example.test';
const { Notification, User, AfterSale } = Store;

let stop: () => void;

async function start() {
  globalThis.fetch = inProcess(createStandIn({ latencyMs: 0 }));
  const main = { username: settings.API_USER_NAME, password: settings.API_PASSWORD };
  const app = Store.initStore({
    APIConfig: {
      baseURLs: {
        data: '/data/api',
        search: '/search/api',
        sales: '/sales/api',
        card: '/card/api',
      },
      credentials: { main, card: main },
    },
  });
  stop = app.stop;

  const identity = createRef<PushIdentityHandle>();
  render(
    <Provider store={app.store}>
      <UserPropertiesTracker />
      <PushIdentity ref={identity} />
    </Provider>,
  );
  await act(async () => {});

  return {
    dispatch: (action: { type: string }) => act(async () => void app.store.dispatch(action)),
    becomeReady: () => act(async () => identity.current?.setIsReady()),
    preferences: () => app.store.getState().notification,
  };
}

const pushUser = () => callsOf('push', 'saveUser').flat();
const firebaseUser = () => Object.fromEntries(callsOf('firebaseAnalytics', 'setUserProperty'));

beforeEach(resetPhone);
afterEach(() => {
  stop();
  jest.restoreAllMocks();
});

it('identifies a customer by a hash from login to logout, never by the address', async () => {
  const { dispatch } = await start();
  const id = Utils.hash(ALICE);

  await dispatch(User.actions.login({ email: ALICE, password: SEED_PASSWORD }));
  await waitFor(() => expect(pushUser()).toEqual([{ identifier: id, firstname: 'Alice' }]));
  expect(firebaseUser()).toEqual({
    user_status: 'logged in',
    user_email: id,
    user_birth_year: null,
  });

  setInitializationFlag('sdk');
  pianoTracker.trackEvent('login');
  expect(callsOf('pianoAnalytics', 'sendEvents')).toMatchObject([
    [[{ name: 'login' }], { user_id: id, user_email: id, country: 'FR', ch_ua: 'Unit test' }],
  ]);
  expect(callsOf('pianoAnalytics', 'setVisitorId')).toEqual([[await getOrCreateUUID()]]);

  await dispatch(User.actions.logout());
  await waitFor(() => expect(pushUser().at(-1)).toEqual({ identifier: null }));
  expect(firebaseUser()).toMatchObject({ user_status: 'not logged in', user_email: '' });
  expect(callsOf('firebaseAnalytics', 'setUserId').at(-1)).toEqual(['']);
  expect(JSON.stringify(phone.calls)).not.toContain(ALICE);
});

it('takes the year of birth from the booking that is open', async () => {
  const { dispatch } = await start();
  await dispatch(
    AfterSale.actions.loginByBookingNumberAndEmail({
      bookingNumber: 'RETURN',
      email: SEED_CONTACT,
    }),
  );
  await waitFor(() =>
    expect(firebaseUser()).toMatchObject({ user_birth_year: '1987', user_email: '' }),
  );
});

describe('the opt-in tags', () => {
  const wanting = (commercial: boolean, travel: boolean) => ({
    hasCommercialNotification: commercial,
    hasTravelNotification: travel,
  });

  it('are both set at the first run with permission, and then follow the preferences', async () => {
    phone.set({ notifications: true });
    const { dispatch, becomeReady, preferences } = await start();
    expect(callsOf('notificationPermission', 'checkNotificationStatus')).toEqual([]);

    await becomeReady();
    expect(pushUser().slice(-2)).toEqual([{ addTag: 'marketing' }, { addTag: 'IV' }]);
    expect(preferences()).toEqual({
      ...wanting(true, true),
      isFreshInstall: false,
      hasGlobalNotificationEnabled: true,
    });

    await dispatch(Notification.actions.setHasCommercialNotification(false));
    expect(pushUser().slice(-2)).toEqual([{ removeTag: 'marketing' }, { addTag: 'IV' }]);
  });

  it('are both removed without permission, and the install stays fresh', async () => {
    const { becomeReady, preferences } = await start();
    await becomeReady();

    expect(pushUser()).toEqual([{ removeTag: 'marketing' }, { removeTag: 'IV' }]);
    expect(preferences()).toEqual({
      ...wanting(false, false),
      isFreshInstall: true,
      hasGlobalNotificationEnabled: false,
    });
  });

  it('are not reverted by a late result of an earlier permission request', async () => {
    phone.set({ notifications: true });
    const { dispatch, becomeReady } = await start();
    await becomeReady();
    let resolvePermission: (isAllowed: boolean) => void;
    jest
      .spyOn(notificationPermission, 'checkNotificationStatus')
      .mockReturnValueOnce(new Promise(resolve => (resolvePermission = resolve)));

    await dispatch(Notification.actions.setHasTravelNotification(false));
    await dispatch(Notification.actions.setHasCommercialNotification(false));
    await act(async () => resolvePermission(true));

    expect(pushUser().slice(-2)).toEqual([{ removeTag: 'marketing' }, { removeTag: 'IV' }]);
  });
});
