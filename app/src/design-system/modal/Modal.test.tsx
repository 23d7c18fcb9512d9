import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { _private, ThemeProvider } from '#app/design-system/styling';
import { phone } from '#app/phone/testing';
import { systemBars } from '#app/phone/window/systemBars';
import { Modal } from './Modal';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const onClose = jest.fn();

// What a phone does with a back key that nobody has consumed.
systemBars.onBackKey(() => {
  navigation.goBack();
  return true;
});

function open(...names: string[]) {
  jest.useFakeTimers();
  onClose.mockClear();
  render(
    <ThemeProvider theme={_private.privateDefaultTheme}>
      <NavigationContainer
        ref={navigation}
        initialState={{ routes: ['Page', ...names].map(name => ({ name })) }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Page">{() => null}</Stack.Screen>
          <Stack.Screen name="Open">{() => <Modal title="Title" onClose={onClose} />}</Stack.Screen>
          <Stack.Screen name="Locked">
            {() => <Modal title="Title" noClose onClose={onClose} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
}

const ways = {
  'the cross': () => fireEvent.press(screen.getByTestId('close-button')),
  'the back key': () => act(() => phone.fire('back')),
  'the escape gesture': () => fireEvent(screen.getByText('Title'), 'accessibilityEscape'),
};

it.each<[string[], keyof typeof ways, string, number]>([
  [['Open'], 'the cross', 'Page', 1],
  [['Open'], 'the back key', 'Page', 0],
  [['Locked'], 'the back key', 'Locked', 0],
  [['Locked'], 'the escape gesture', 'Page', 1],
  [['Locked', 'Open'], 'the back key', 'Locked', 0],
])('from %j, %s leads to %s', (modals, way, shown, reports) => {
  open(...modals);
  ways[way]();

  expect(navigation.getCurrentRoute()?.name).toBe(shown);
  expect(onClose).toHaveBeenCalledTimes(reports);
});
