import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from '#app/design-system/buttons/Button';
import { AccessibleView, TouchableFocusOnBack } from '#app/design-system/primitives';
import { draw } from '#app/design-system/testing/draw';
import { readingOrder } from '#app/phone/accessibility/readingOrder';
import * as platform from '#app/phone/platform.web';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import {
  AccessibilityWrapper,
  focusFirstRefInErrorHandler,
  triggerAccessibleFocus,
  withPause,
} from '.';

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const focused = () => callsOf('screenReader', 'focus').flat();
const refTo = (name: string) => ({ current: { name } });

beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  phone.set({ screenReader: true });
});

it('pauses after each non-empty part', () => {
  expect(withPause('Paris', '', 0, false, undefined, 'Lyon')).toBe('Paris , Lyon , ');
  expect(withPause('', false)).toBe('');
});

it('does not move the focus when cancelled, without an element, or without a screen reader', async () => {
  triggerAccessibleFocus(refTo('cancelled'))();
  triggerAccessibleFocus({ current: null });
  await wait(10);
  phone.set({ screenReader: false });
  triggerAccessibleFocus(refTo('unread'));
  await wait(10);

  expect(focused()).toEqual([]);
});

it('goes to the first field in the order of the errors', async () => {
  const onErrors = focusFirstRefInErrorHandler({ email: refTo('email'), phone: refTo('phone') });
  onErrors({});
  onErrors({ unknown: 'required' });
  onErrors({ phone: 'required', email: 'required' });

  await wait(99);
  expect(focused()).toEqual([]);
  await wait(10);
  expect(focused()).toEqual([{ name: 'phone' }]);
});

it('returns to the pressed element, at the next return only', async () => {
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Form">{() => <TouchableFocusOnBack testID="picker" />}</Stack.Screen>
        <Stack.Screen name="Picker">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const leaveAndReturn = async () => {
    act(() => navigation.navigate('Picker'));
    act(navigation.goBack);
    await wait(260);
  };

  fireEvent.press(screen.getByTestId('picker'));
  await leaveAndReturn();
  expect(focused()).toHaveLength(1);
  await leaveAndReturn();
  expect(focused()).toHaveLength(1);
});

it.each([
  ['takes the focus when it was pressed', true],
  ['leaves the focus alone when something else made it busy', false],
])('a busy button %s', async (_, isPressed) => {
  const save = (loading: boolean) => <Button label="Save" loading={loading} />;
  const { rerender } = draw(save(false));
  if (isPressed) fireEvent.press(screen.getByRole('button'));
  rerender(save(true));
  await wait(10);

  expect(focused()).toHaveLength(isPressed ? 1 : 0);
});

it('groups a view only while a screen reader runs', async () => {
  draw(<AccessibleView accessible testID="group" />);
  await wait(0);
  expect(screen.getByTestId('group')).toHaveProp('accessible', true);

  act(() => phone.fire('screenReader', false));
  expect(screen.getByTestId('group')).toHaveProp('accessible', false);
});

describe('a reading order', () => {
  const orderedRefs = [refTo('first'), { current: null }, undefined, refTo('second')];
  const [first, second] = [orderedRefs[0], orderedRefs[3]].map(ref =>
    readingOrder.nodeOf(ref!.current!),
  );

  afterEach(() => jest.restoreAllMocks());

  it('is passed to iOS at once, without unmounted elements', () => {
    jest.replaceProperty(platform, 'isIOS', true);
    render(<AccessibilityWrapper orderedRefs={orderedRefs} />);

    expect(callsOf('readingOrder', 'setAccessibilityFields')).toEqual([
      [expect.any(Number), [first, second]],
    ]);
  });

  it('is chained on Android once a screen reader starts', async () => {
    jest.replaceProperty(platform, 'isANDROID', true);
    phone.set({ screenReader: false });
    render(<AccessibilityWrapper orderedRefs={orderedRefs} />);
    await wait(0);
    expect(callsOf('readingOrder', 'setAccessibilityTraversalAfter')).toEqual([]);

    act(() => phone.fire('screenReader', true));
    expect(callsOf('readingOrder', 'setAccessibilityTraversalAfter')).toEqual([[second, first]]);
    expect(callsOf('readingOrder', 'setAccessibilityTraversalBefore')).toEqual([[first, second]]);
  });
});
