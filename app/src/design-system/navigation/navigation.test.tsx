import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  useRoute,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import {
  deeplinkWithoutOrigin,
  preventBackNavigation,
  TabContext,
  useModalNavigation,
  useNavigationHelpers,
  useRootTabNavigation,
  useSalesNavigation,
  useTabPressedEvent,
} from '.';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const onTabPress = jest.fn();
const onRefusedBack = jest.fn();

const useAllNavigation = () => ({
  sales: useSalesNavigation(),
  tabs: useRootTabNavigation(),
  modals: useModalNavigation(),
  ...useNavigationHelpers(),
});
const pages = new Map<string, ReturnType<typeof useAllNavigation>>();

function Page() {
  const { name } = useRoute();
  const navigation = useAllNavigation();
  useEffect(() => void pages.set(name, navigation));
  return null;
}

function Home() {
  useTabPressedEvent(onTabPress);
  return <Page />;
}

const RootTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="SearchEngine" component={Home} />
    <Tabs.Screen name="MyBookings" component={Page} />
  </Tabs.Navigator>
);

const Sales = () => (
  <Stack.Navigator>
    <Stack.Screen name="CartSummary" component={Page} />
    <Stack.Screen name="Payment" component={Page} />
    <Stack.Screen
      name="Login"
      component={Page}
      listeners={{ beforeRemove: preventBackNavigation(onRefusedBack) }}
    />
  </Stack.Navigator>
);

const App = ({ pressedAt = 0 }) => (
  <TabContext value={pressedAt}>
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="RootTabs" component={RootTabs} />
        <Stack.Screen name="Sales" component={Sales} />
        <Stack.Screen name="ErrorModal" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  </TabContext>
);

const namesOf = (state?: NavigationState | PartialState<NavigationState>): string[] =>
  (state?.type === 'tab' ? [state.routes[state.index ?? 0]!] : (state?.routes ?? [])).flatMap(
    route => (route.state ? namesOf(route.state) : route.name),
  );
const openPages = () => namesOf(container.getRootState());
const onPage = (step: (page: ReturnType<typeof useAllNavigation>) => void) =>
  act(() => step(pages.get(container.getCurrentRoute()!.name)!));

let app: ReturnType<typeof render>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  app = render(<App />);
});

it('goes back to a page that is open below, and drops what lies above it', () => {
  onPage(({ sales }) => sales.navigate('CartSummary'));
  onPage(({ sales }) => sales.navigate('Payment'));
  onPage(({ modals }) => modals.navigate('ErrorModal', { cause: 'server' }));
  expect(openPages()).toEqual(['SearchEngine', 'CartSummary', 'Payment', 'ErrorModal']);

  onPage(({ sales }) => sales.navigate({ name: 'CartSummary', params: { funnelType: 'sale' } }));
  expect(openPages()).toEqual(['SearchEngine', 'CartSummary']);
  expect(container.getCurrentRoute()?.params).toEqual({ funnelType: 'sale' });

  onPage(({ tabs }) => tabs.navigate('MyBookings'));
  expect(openPages()).toEqual(['MyBookings']);
});

it('shows a notice once for each screen, whatever its callbacks', () => {
  jest.spyOn(console, 'warn').mockImplementation(); // of the function among the parameters
  const notify = () =>
    onPage(({ modals }) => modals.navigateOnce('ErrorModal', { cause: 'server', onClose() {} }));

  notify();
  expect(openPages()).toContain('ErrorModal');
  act(container.goBack);
  notify();
  expect(openPages()).not.toContain('ErrorModal');

  onPage(({ sales }) => sales.navigate('Payment'));
  notify();
  expect(openPages()).toContain('ErrorModal');
});

it('refuses to leave a guarded page backwards, but not by a reset', () => {
  onPage(({ sales }) => sales.navigate('CartSummary'));
  onPage(({ sales }) => sales.navigate('Login'));

  act(container.goBack);
  onPage(({ sales }) => sales.pop());
  expect(openPages()).toContain('Login');
  expect(onRefusedBack).toHaveBeenCalledTimes(2);

  onPage(({ resetToAfterSales }) => resetToAfterSales());
  expect(openPages()).toEqual(['MyBookings']);
});

it('notifies a screen of a tab press only while it has the focus', () => {
  expect(onTabPress).not.toHaveBeenCalled();
  app.rerender(<App pressedAt={1} />);
  expect(onTabPress).toHaveBeenCalledTimes(1);

  onPage(({ modals }) => modals.navigate('ErrorModal', { cause: 'server' }));
  app.rerender(<App pressedAt={2} />);
  act(container.goBack);
  expect(onTabPress).toHaveBeenCalledTimes(1);
});

it.each([
  ['https://zenta.test:8443/booking?id=1#top', '/booking?id=1#top'],
  ['https://zenta.test?id=1', '/?id=1'],
])('inside the app %s is %s', (link, path) => {
  expect(deeplinkWithoutOrigin(new URL(link))).toBe(path);
});
