import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Modal } from '#app/design-system/modal/Modal';
import { Text } from '#app/design-system/primitives';
import { GalleryPage } from './GalleryPage';
import { MODALS } from './pages/ModalsPage';

const Stack = createStackNavigator();

const AS_MODAL = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  animation: 'default',
} as const;

// Only resolves the paths of notifications. The address bar is used for the gallery's options.
const LINKING = { enabled: false, prefixes: [], config: { screens: { AfterSales: 'booking' } } };

/** The app's routes that components lead to. */
const DESTINATIONS = [
  'WebViewModal',
  'ErrorModal',
  'CancelAfterSaleModal',
  'Sales',
  'AfterSales',
  'User',
];

export function GalleryNavigation() {
  return (
    <NavigationContainer linking={LINKING} documentTitle={{ formatter: () => 'ZENTA gallery' }}>
      <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
        <Stack.Screen name="Page" component={GalleryPage} />
        <Stack.Group screenOptions={AS_MODAL}>
          {DESTINATIONS.map(name => (
            <Stack.Screen key={name} name={name} component={Destination} />
          ))}
          {Object.entries(MODALS).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Group>
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Shows the route and the parameters that the app would have opened. */
function Destination() {
  const { name, params } = useRoute();

  return (
    <Modal title={name}>
      <Text size="s">{JSON.stringify(params, null, 2)}</Text>
    </Modal>
  );
}
