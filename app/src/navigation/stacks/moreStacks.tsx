import { createStackNavigator } from '@react-navigation/stack';
import { useIntl } from '../../intl';
import { lazyScreen } from '../lazyScreen';
import type { MoresRoutes, TrafficInfoRoutes } from '../../routes';
import { useStackOptions } from './header';

const Mores = createStackNavigator<MoresRoutes>();
const Traffic = createStackNavigator<TrafficInfoRoutes>();

const MoreView = lazyScreen('MoreView');
const Notification = lazyScreen('Notification');
const TrafficInfo = lazyScreen('TrafficInfo');

export function MoresStack() {
  const { t } = useIntl();

  return (
    <Mores.Navigator screenOptions={useStackOptions()}>
      <Mores.Screen name="MoreView" component={MoreView} options={{ title: t('tabs.more') }} />
      <Mores.Screen name="Notification" component={Notification} />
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
