import { startCustomer } from '#core/testing/startCustomer';
import { Notification } from './notification';
import { NotificationInfo } from './notificationInfo';
import { logout } from './user/auth/state';

const { fetchNotificationInfo } = NotificationInfo.actions;
const { notificationInfoSelector } = NotificationInfo.selectors;

it('clears the inbox keys at logout, even if a response arrives late', async () => {
  const { request, dispatch, select, settle, pass, standIn } = await startCustomer();
  expect((await request(fetchNotificationInfo)).data?.customId).toBeTruthy();

  standIn.play({ match: { path: '*/notificationInfo' }, play: 'delay', ms: 1000 });
  dispatch(fetchNotificationInfo());
  await settle();
  await request(logout);
  await pass(1000);
  expect(select(notificationInfoSelector)).toBeUndefined();

  expect((await request(fetchNotificationInfo)).error?.content.message).toBe('CLIENT_ERROR');
});

it('keeps the preferences of the device through a logout and a restart', async () => {
  const { request, dispatch, select, restart } = await startCustomer();
  dispatch(Notification.actions.setHasTravelNotification(true));
  await request(logout);
  await restart();

  expect(select(Notification.selectors.hasTravelNotificationSelector)).toBe(true);
  expect(select(Notification.selectors.hasCommercialNotificationSelector)).toBe(false);
});
