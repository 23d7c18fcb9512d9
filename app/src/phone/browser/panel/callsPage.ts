import { button, element } from '../element';
import { phone, type PhoneCall } from '../phone';
import { type PanelPart, row } from './page';

const SHOWN_CALLS = 300;
const PREVIEW_LENGTH = 120;

const readable = (_: string, value: unknown) =>
  value instanceof Error ? `${value.name}: ${value.message}` : value;

function lineOf({ service, call, args, time }: PhoneCall) {
  const preview = JSON.stringify(args, readable).slice(1, -1);
  const details = element(
    'details',
    { ontoggle: () => (whole.textContent = JSON.stringify(args, readable, 2)) },
    element(
      'summary',
      {},
      element('time', {}, new Date(time).toLocaleTimeString('en-GB')),
      element('b', {}, ` ${service}.${call} `),
      element('code', {}, preview.slice(0, PREVIEW_LENGTH)),
    ),
  );
  const whole = details.appendChild(element('pre'));
  return { item: element('li', {}, details), words: `${service}.${call} ${preview}`.toLowerCase() };
}

/** Newest first. Each row keeps its element, so expanded rows stay expanded. */
export function callsPage(): PanelPart {
  const lines = new WeakMap<PhoneCall, ReturnType<typeof lineOf>>();
  const list = element('ol', { ariaLabel: 'Calls' });
  const filter = element('input', {
    type: 'search',
    placeholder: 'Filter',
    ariaLabel: 'Filter',
    oninput: refresh,
  });

  function refresh() {
    const wanted = filter.value.toLowerCase();
    const items = phone.calls
      .map(call => lines.get(call) ?? lines.set(call, lineOf(call)).get(call))
      .flatMap(line => (line?.words.includes(wanted) ? line.item : []));
    list.replaceChildren(...items.slice(-SHOWN_CALLS).reverse());
  }

  const clear = button('Clear', () => phone.clear());
  return { content: [row(filter, clear), list], refresh };
}
