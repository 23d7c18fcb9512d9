import { cookies } from '#app/phone/storage/cookies';
import { button, element } from '../element';
import { phone } from '../phone';
import { SHEET_STYLE } from '../sheet';
import { callsPage } from './callsPage';
import { eventsPage } from './eventsPage';
import type { PanelPart } from './page';
import { settingsPage } from './settingsPage';
import { PANEL_STYLE } from './style';

/** The app keeps running beside the panel, or above it in a narrow window. */
export function openPanel(onClosed: () => void) {
  const pages = tabbed({ Calls: callsPage(), Settings: settingsPage(), Events: eventsPage() });
  const bar = navigationBar();
  const title = element('h2', { tabIndex: -1 }, 'Phone');
  const backEnd = element('a', { href: '/standin/', target: '_blank' }, 'Back end’s controls ↗');

  const panel = element(
    'aside',
    { className: 'phone-sheet phone-panel', ariaLabel: 'Developer panel', lang: 'en' },
    element('style', {}, SHEET_STYLE, PANEL_STYLE),
    element('header', {}, title, button('Close', close)),
    ...pages.content,
    element('footer', {}, button('Forget everything', forgetEverything), backEnd),
    ...bar.content,
  );

  function refresh() {
    pages.refresh();
    bar.refresh();
  }

  // A burst of calls is drawn once.
  let frame = 0;
  const stop = phone.on('change', () => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(refresh);
  });

  function close() {
    stop();
    panel.remove();
    onClosed();
  }

  // Key presses in the panel must not reach the app.
  panel.onkeydown = panel.onkeyup = event => event.stopPropagation();
  panel.addEventListener('keyup', ({ key }) => key === 'Escape' && close());

  document.body.append(panel);
  refresh();
  title.focus();
}

function tabbed(pages: Record<string, PanelPart>) {
  const body = element('div', { className: 'page' });
  let shown: PanelPart | undefined;

  const tabs = Object.entries(pages).map(([name, page]) =>
    button(name, () => {
      for (const tab of tabs) tab.ariaPressed = `${tab.textContent === name}`;
      shown = page;
      page.refresh?.();
      body.replaceChildren(...page.content);
    }),
  );
  tabs[0]?.click();

  return { content: [element('nav', {}, ...tabs), body], refresh: () => shown?.refresh?.() };
}

function navigationBar() {
  const strip = element('div', { className: 'navigation-bar' });

  function refresh() {
    const colour = phone.calls.filter(({ call }) => call === 'setNavigationBar').at(-1)?.args[0];
    if (typeof colour !== 'string') return;
    strip.style.background = colour;
    strip.textContent = `Navigation bar ${colour}`;
  }

  return { content: [strip], refresh };
}

async function forgetEverything() {
  // The page's own data is cleared even when the back end is unreachable.
  await cookies.removeAll([]).catch(console.warn);
  localStorage.clear();
  location.replace('/');
}
