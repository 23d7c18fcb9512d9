import { button, element } from '../element';
import { phone } from '../phone';
import type { PhoneSettings } from '../settings';
import { toggle } from '../sheet';
import type { PanelPart } from './page';

type NameOf<Value> = {
  [Name in keyof PhoneSettings]: PhoneSettings[Name] extends Value ? Name : never;
}[keyof PhoneSettings];

const labelled = (label: string, control: Node, refresh: () => void): PanelPart => ({
  content: [element('label', {}, label, control)],
  refresh,
});

export function switchOf(name: NameOf<boolean>, label: string, onSwitched?: () => void) {
  const input = toggle();
  input.onchange = () => {
    phone.set({ [name]: input.checked });
    onSwitched?.();
  };
  return labelled(label, input, () => (input.checked = phone.settings[name]));
}

export function textOf(name: NameOf<string>, label: string, placeholder = '') {
  const input = element('input', {
    placeholder,
    oninput: () => phone.set({ [name]: input.value }),
  });
  return labelled(label, input, () => (input.value = phone.settings[name]));
}

export function choiceOf<Name extends NameOf<string>>(
  name: Name,
  label: string,
  values: PhoneSettings[Name][],
) {
  const select = element(
    'select',
    { onchange: () => phone.set({ [name]: select.value }) },
    ...values.map(value => element('option', {}, value)),
  );
  return labelled(label, select, () => (select.value = phone.settings[name]));
}

/** A setting shown as text, with a button that clears it. */
export function summaryOf(
  describe: (settings: PhoneSettings) => string,
  action: string,
  change: Partial<PhoneSettings>,
): PanelPart {
  const text = element('span');
  const empty = button(action, () => phone.set(change));
  return {
    content: [element('div', { className: 'setting' }, text, empty)],
    refresh: () => (text.textContent = describe(phone.settings)),
  };
}
