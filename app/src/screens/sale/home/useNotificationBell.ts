import { useInboxMessages } from '../../../components/inbox/useInboxMessages';
import { useSalesNavigation } from '../../../design-system/navigation';

export function useNotificationBell() {
  const sales = useSalesNavigation();

  return {
    notificationCount: useInboxMessages().filter(message => message.isUnread).length,
    handleClickNotifications: () => sales.navigate('Notifications', {}),
  };
}
