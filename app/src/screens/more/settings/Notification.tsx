import { useNavigation } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { Button, InputCheckbox } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { fireAndForget } from '#app/phone/fireAndForget';
import { links } from '#app/phone/web/links';
import { appWindow } from '#app/phone/window/appWindow';
import {
  requestNotifications,
  sendBatchNotificationTags,
} from '#app/tracking/push/notificationOptIn';
import { SettingsPage } from './SettingsPage';

const { actions, selectors } = Store.Notification;

/** Which notifications the traveller wants. Leaving without the button drops the changes. */
export function Notification() {
  const texts = useIntl().t('notification');
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isAllowed = useSystemPermission();
  const [commercial, setCommercial] = useState(
    useSelector(selectors.hasCommercialNotificationSelector),
  );
  const [travel, setTravel] = useState(useSelector(selectors.hasTravelNotificationSelector));

  const openAppSettings = () =>
    fireAndForget(links.openAppSettings, "The app's settings could not open");
  const save = () => {
    // A fresh install gets both kinds as soon as the phone allows them, which would undo this choice.
    if (isAllowed) dispatch(actions.setIsFreshInstall(false));
    sendBatchNotificationTags({ commercial, travel, dispatch });
    navigation.goBack();
  };

  return (
    <SettingsPage>
      <Choices paddingVertical="xs">
        <Text>{texts.intro}</Text>
        <InputCheckbox
          isAlwaysHighlighted
          text={texts.commercialNotificationCheckbox}
          checked={commercial}
          onCheck={isAllowed ? setCommercial : openAppSettings}
        />
        <InputCheckbox
          text={texts.travelNotificationCheckbox}
          checked={travel}
          onCheck={isAllowed ? setTravel : openAppSettings}
        />
      </Choices>
      <Box marginBottom="xs">
        <Button big block label={texts.button} onPress={save} />
      </Box>
    </SettingsPage>
  );
}

/** Read again on the way back from the phone's settings, or a box would send the traveller there once more. */
function useSystemPermission() {
  const dispatch = useDispatch();

  useEffect(() => {
    const read = () =>
      fireAndForget(
        async () => dispatch(actions.setHasGlobalNotificationEnabled(await requestNotifications())),
        'The notification permission could not be read',
      );
    read();
    return appWindow.onAppState(state => state === 'active' && read());
  }, [dispatch]);

  return useSelector(selectors.hasGlobalNotificationEnabledSelector);
}

const Choices = styled(Box)`
  flex-grow: 1;
  row-gap: ${activeTheme.spaces.s}px;
`;
