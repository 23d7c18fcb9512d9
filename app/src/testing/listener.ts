import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { screenReader } from '#app/phone/accessibility/screenReader';
import { spokenText, stopsIn } from './spoken';
import { pass } from './startApp';

/**
 * Somebody who uses a phone by ear: goes on from stop to stop, and from wherever the app moves the
 * focus. What lies behind is out of reach.
 */
export function createListener() {
  let current: ReactTestInstance | undefined;

  jest.spyOn(screenReader, 'isEnabled').mockResolvedValue(true);
  jest.spyOn(screenReader, 'focus').mockImplementation(element => {
    const [focused] = screen.UNSAFE_root.findAll(
      ({ type, parent }) => typeof type === 'string' && parent?.instance === element,
    );
    current = focused && stopsIn(focused)[0];
  });

  function goTo(text: RegExp) {
    const stops = stopsIn(screen.UNSAFE_root);
    const ahead = stops.slice(current ? Math.max(stops.indexOf(current), 0) : 0);
    const next = ahead.find(stop => text.test(spokenText(stop)));
    if (!next) throw new Error([`${text} is not among:`, ...ahead.map(spokenText)].join('\n'));
    return (current = next);
  }

  return {
    hear: (text: RegExp) => spokenText(goTo(text)),

    async press(text: RegExp) {
      const element = goTo(text);
      // The renderer's elements do not know whether they are mounted.
      const currentTarget = Object.assign(element.parent?.instance, { isConnected: true });
      fireEvent.press(element, { currentTarget });
      await pass();
    },

    async type(text: RegExp, content: string) {
      const field = goTo(text);
      fireEvent.changeText(field, content);
      fireEvent(field, 'blur');
      await pass();
    },

    async adjust(text: RegExp, actionName: 'increment' | 'decrement') {
      fireEvent(goTo(text), 'accessibilityAction', { nativeEvent: { actionName } });
      await pass(0);
    },
  };
}
