import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { Utils } from '@zenta/core';
import { memo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { notePress } from '#app/design-system/accessibility/focus';
import { TabContext } from '#app/design-system/navigation';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { RootTabsRoutes } from '#app/routes';
import { SearchEngine } from '#app/screens/sale/home/SearchEngine';
import { lazyScreen } from './lazyScreen';
import { MyAccountNavigator } from './stacks/accountStacks';
import { MyBookingsNavigator } from './stacks/MyBookingsNavigator';
import { MoresStack, TrafficInfoNavigator } from './stacks/moreStacks';
import { tabLayout } from './tabLayout';
import { TabIcon, TabLabel } from './TabItem';
import { useSessionAndBookingWatchers } from './watchers/useSessionAndBookingWatchers';
import { useVersionCheck } from './watchers/useVersionCheck';

const { Navigator, Screen } = createBottomTabNavigator<RootTabsRoutes>();

const NextDepartureCard = lazyScreen('NextDepartureCard');

const Home = () => <SearchEngine NextDepartureCard={NextDepartureCard} />;

const TABS = [
  { name: 'SearchEngine', component: Home, label: 'tabs.home', icon: 'train16' },
  { name: 'MyBookings', component: MyBookingsNavigator, label: 'tabs.tickets', icon: 'ticket16' },
  {
    name: 'TrafficInfo',
    component: TrafficInfoNavigator,
    label: 'tabs.trafficInfo',
    icon: 'clock16',
  },
  { name: 'MyAccount', component: MyAccountNavigator, label: 'tabs.account', icon: 'account16' },
  { name: 'More', component: MoresStack, label: 'tabs.more', icon: 'more16' },
] as const;

/** The key of the title of the tab that is, or will be, open. */
export const titleOfTab = (name: string = TABS[0].name) =>
  TABS.find(tab => tab.name === name)?.label ?? TABS[0].label;

const ITEM_HEIGHT = 44;

export function RootTabs() {
  const [pressedAt, setPressedAt] = useState(0);
  useSessionAndBookingWatchers();
  useVersionCheck();

  return (
    <TabContext value={pressedAt}>
      <Tabs onPress={setPressedAt} />
    </TabContext>
  );
}

// Memoised, since all screens of the tabs would render again with it.
const Tabs = memo(function Tabs({ onPress }: { onPress(at: number): void }) {
  const { t } = useIntl();
  const barOptions = useBarOptions();

  const tabPress = () => {
    // A tab that is opened again starts at its title.
    notePress(undefined);
    // On the next tick, when the pressed tab has the focus.
    setTimeout(() => onPress(Utils.clock.now().getTime()));
  };

  return (
    <Navigator
      initialRouteName="SearchEngine"
      backBehavior="initialRoute"
      screenOptions={barOptions}
      screenLayout={tabLayout}
      screenListeners={{ tabPress }}
    >
      {TABS.map(({ name, component, label, icon }, index) => (
        <Screen
          key={name}
          name={name}
          component={component}
          options={{
            title: t(label),
            tabBarLabel: TabLabel,
            tabBarIcon: tab => <TabIcon {...tab} name={icon} />,
            tabBarAccessibilityLabel: t('common.accessibility.tabs', {
              tabName: t(label),
              tabIndex: index + 1,
              tabCount: TABS.length,
            }),
          }}
        />
      ))}
    </Navigator>
  );
});

function useBarOptions(): BottomTabNavigationOptions {
  const { colors, spaces } = useTheme();
  const { bottom } = useSafeAreaInsets();

  return {
    headerShown: false,
    tabBarHideOnKeyboard: true,
    tabBarLabelPosition: 'below-icon',
    tabBarActiveTintColor: colors.secondary.main,
    tabBarInactiveTintColor: colors.grey.darker,
    tabBarItemStyle: { height: ITEM_HEIGHT },
    tabBarStyle: { height: ITEM_HEIGHT + spaces.xs + bottom },
  };
}
