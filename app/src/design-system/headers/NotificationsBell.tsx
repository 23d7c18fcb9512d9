import { useSalesNavigation } from '#app/design-system/navigation/nestedNavigation';
import { Icon, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

export type NotificationsBellProps = {
  notificationCount?: number;
  isAccessible?: boolean;
  handleClickNotifications?: () => void;
};

export function NotificationsBell({
  notificationCount: count = 0,
  isAccessible,
  handleClickNotifications,
}: NotificationsBellProps) {
  const { t } = useIntl();
  const { colors } = useTheme();
  const countSize = useCappedSize('xs');
  const { navigate } = useSalesNavigation();

  const spoken =
    count > 0
      ? t('common.accessibility.numberOfNotifications', { count: `${count}`, label: '' })
      : t('common.accessibility.notification');

  const openInbox = () => {
    navigate('Notifications', {});
    handleClickNotifications?.();
  };

  return (
    <Bell role="button" accessibilityLabel={isAccessible ? spoken : undefined} onPress={openInbox}>
      <Icon name="notifs16" size={62} color={colors.primary.dark} />
      {count > 0 ? (
        <Count>
          <Text weight="bold" color={colors.common.white} style={countSize}>
            {count}
          </Text>
        </Count>
      ) : null}
    </Bell>
  );
}

// Its header clips overflow, so the focus ring is drawn inside.
const Bell = styled(Touchable)`
  border-radius: 31px;
  outline-offset: -6px;
`;

const Count = styled.View`
  position: absolute;
  top: 6px;
  right: 6px;
  min-width: 18px;
  min-height: 18px;
  align-items: center;
  justify-content: center;
  padding-horizontal: ${activeTheme.spaces.xxxs}px;
  border-radius: 18px;
  background-color: ${activeTheme.colors.secondary.main};
`;
