import { createStackNavigator } from '@react-navigation/stack';
import { useIntl } from '#app/intl';
import { lazyScreen } from '#app/navigation/lazyScreen';
import type { MoresRoutes, TrafficInfoRoutes } from '#app/routes';
import { useStackOptions } from './header';

const Mores = createStackNavigator<MoresRoutes>();
const Traffic = createStackNavigator<TrafficInfoRoutes>();

const MoreView = lazyScreen('MoreView');
const Settings = lazyScreen('Settings');
const Language = lazyScreen('Language');
const LegalInformation = lazyScreen('LegalInformation');
const Notification = lazyScreen('Notification');
const TrafficInfo = lazyScreen('TrafficInfo');

export function MoresStack() {
  const { t } = useIntl();

  return (
    <Mores.Navigator screenOptions={useStackOptions()}>
      <Mores.Screen name="MoreView" component={MoreView} options={{ headerShown: false }} />
      <Mores.Screen name="Settings" component={Settings} options={{ title: t('settings.title') }} />
      <Mores.Screen
        name="Notification"
        component={Notification}
        options={{ title: t('notification.title') }}
      />
      <Mores.Screen name="Language" component={Language} options={{ title: t('language.title') }} />
      <Mores.Screen
        name="LegalInformation"
        component={LegalInformation}
        options={{ title: t('moreTab.legalInfos') }}
      />
    </Mores.Navigator>
  );
}

export function TrafficInfoNavigator() {
  const { t } = useIntl();

  return (
    <Traffic.Navigator screenOptions={useStackOptions()}>
      <Traffic.Screen
        name="TrafficInfo"
        component={TrafficInfo}
        options={{ title: t('trafficInfo.title') }}
      />
    </Traffic.Navigator>
  );
}
