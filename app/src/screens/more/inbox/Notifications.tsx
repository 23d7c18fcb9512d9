import { Store } from '@zenta/core';
import { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { useInboxMessages } from '#app/components/inbox/useInboxMessages';
import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { width } from '#app/design-system/windowMetrics';
import { Button, Link, Notification } from '#app/DesignSystem';
import { useMoreNavigation, useUserNavigation, useWhiteNavigationBarColor } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { InboxMessage } from '#app/phone/notifications/push.types';
import { calendarTime } from './calendarTime';

function linkOf({ payload }: InboxMessage) {
  const link: unknown = Object(payload['com.batch']).l;
  return typeof link === 'string' ? link : undefined;
}

/** The inbox. Opening it marks every message as read. */
export function Notifications() {
  const { t, currentLocale } = useIntl();
  const more = useMoreNavigation();
  const messages = useInboxMessages({ marksAsRead: true });
  useWhiteNavigationBarColor();

  return (
    <FlatList
      data={messages}
      keyExtractor={({ identifier }) => identifier}
      ListHeaderComponent={
        <Row centeredContent padding="xs" paddingBottom="xxs">
          <Button
            outlined
            icon="settings16"
            label={t('notificationsTab.notifications.settings')}
            onPress={() => more.navigate('Notification')}
          />
        </Row>
      }
      ListEmptyComponent={EmptyInbox}
      renderItem={({ item }) => (
        <Notification
          title={item.title ?? ''}
          content={item.body}
          date={calendarTime(item.date, t, currentLocale)}
          link={linkOf(item)}
        />
      )}
    />
  );
}

function EmptyInbox() {
  const { connected, notConnected } = useIntl().t('notificationsTab.notifications');
  const user = useUserNavigation();
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);

  // The second sentence of each state is in the other state's group of texts.
  return (
    <Centred padding="s">
      <Icon name="noNotification" size={width * 0.8} />
      <Text centered weight="bold">
        {(isLoggedIn ? connected : notConnected).noNotifMessage}
      </Text>
      {isLoggedIn ? (
        <Text centered>{notConnected.navMessage}</Text>
      ) : (
        <Text centered>
          {connected.navMessage}
          <Link asText onPress={() => user.navigate('CheckMailVarnConnect', {})}>
            {connected.navLink}
          </Link>
        </Text>
      )}
    </Centred>
  );
}

const Centred = styled(Box)`
  align-items: center;
  row-gap: ${activeTheme.spaces.xxs}px;
`;
