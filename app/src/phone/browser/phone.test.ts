import { screenReader } from '#app/phone/accessibility/screenReader';
import { phone, resetPhone } from '#app/phone/testing';
import { systemBars } from '#app/phone/window/systemBars';

beforeEach(resetPhone);

it('offers the back key to the newest handler first, and to the navigation when none takes it', () => {
  const asked: string[] = [];
  const handler = (name: string, consumes: boolean) =>
    systemBars.onBackKey(() => asked.push(name) > 0 && consumes);
  phone.on('unhandledBack', () => asked.push('navigation'));

  const stops = [handler('screen', false), handler('modal', true), handler('tooltip', false)];
  phone.fire('back');
  stops[1]?.();
  phone.fire('back');

  expect(asked).toEqual(['tooltip', 'modal', 'tooltip', 'screen', 'navigation']);
});

it('reports each change of the screen reader once, whether it was set or fired', () => {
  const listener = jest.fn();
  screenReader.onChange(listener);

  phone.fire('screenReader', true);
  phone.set({ canOpen: false });
  phone.set({ screenReader: false });

  expect(listener.mock.calls).toEqual([[true], [false]]);
});
