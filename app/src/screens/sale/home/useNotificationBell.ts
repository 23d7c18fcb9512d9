import { useInboxMessages } from '#app/components/inbox/useInboxMessages';
import { useSalesNavigation } from '#app/design-system/navigation';

export function useNotificationBell() {
  const sales = useSalesNavigation();

  return {
    notificationCount: useInboxMessages().filter(message => message.isUnread).length,
    handleClickNotifications: () => sales.navigate('Notifications', {}),
  };
}
