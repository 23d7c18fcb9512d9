import { button, element } from './browser/element';
import { phone } from './browser/phone';
import { fireAndForget } from './fireAndForget';

// A thin handle in the screen's margin, which grows on hover or focus.
const STYLE = `
.phone-handle { position: fixed; z-index: 9000; top: 38%; right: 0; width: 5px; height: 56px; padding: 0;
  border: 0; border-radius: 6px 0 0 6px; background: #33333359; color: #fff; overflow: hidden;
  font: 600 11px/24px system-ui, sans-serif; writing-mode: vertical-rl; cursor: pointer }
.phone-handle::after { content: 'Phone'; visibility: hidden }
.phone-handle:is(:hover, :focus-visible) { width: 24px; background: #333 }
.phone-handle:is(:hover, :focus-visible)::after { visibility: visible }
@media (min-width: 700px) {
  .phone-handle { width: 24px; background: #5b5b5b }
  .phone-handle::after { visibility: visible }
}
`;

/** Puts the panel's handle on the page. The panel itself is fetched at the first press. */
export function showPanel() {
  const handle = button('', () => fireAndForget(open, 'The panel could not open'), 'phone-handle');
  handle.ariaLabel = handle.title = 'Developer panel';
  document.body.append(element('style', {}, STYLE), handle);
  // Browser tests need the simulated phone on the page before any service has been used.
  window.phone = phone;

  async function open() {
    const { openPanel } = await import('./browser/sheets');
    if (handle.hidden) return;
    handle.hidden = true;
    openPanel(() => {
      handle.hidden = false;
      handle.focus();
    });
  }
}
