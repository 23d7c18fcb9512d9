import { element } from './element';

/** The look of everything that the browser draws in place of a phone or an outside service. */
export const SHEET_STYLE = `
.phone-sheet { box-sizing: border-box; border: 0; background: #fff; color: #333;
  font: 0.875rem/1.45 ZentaRounded-Book, system-ui, sans-serif; overflow-wrap: anywhere }
.phone-sheet * { box-sizing: border-box }
.phone-sheet :is(h2, h3, b, button, summary) { font-family: ZentaRounded-Medium, system-ui, sans-serif;
  font-weight: 600; font-synthesis: none }
.phone-sheet h2 { margin: 0; font-size: 1.125rem; outline: 0 }
.phone-sheet p { margin: 8px 0 }
.phone-sheet small { display: block; color: #5b5b5b; font-size: 0.75rem }
.phone-sheet a { color: #1c72ac }
.phone-sheet button { min-height: 44px; padding: 6px 16px; border: 2px solid #1c72ac; border-radius: 22px;
  background: #fff; color: #1c72ac; font-size: inherit; cursor: pointer }
.phone-sheet button.filled { background: #1c72ac; color: #fff }
.phone-sheet :is(a, button, input, select, summary):focus-visible { outline: 2px solid #333; outline-offset: 2px }
.phone-sheet summary { padding: 12px 0; color: #1c72ac; cursor: pointer }
.phone-sheet label { display: flex; gap: 16px; align-items: center; justify-content: space-between;
  padding: 8px 0; border-top: 1px solid #ececec }
.phone-sheet .actions { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 12px }
.phone-sheet .actions > * { flex: 1 1 9em }
.phone-sheet [role=switch] { appearance: none; flex: none; width: 44px; height: 24px; margin: 0; border-radius: 12px;
  background: radial-gradient(circle, #fff 9px, transparent 10px) left / 24px no-repeat #8c8c8c; cursor: pointer }
.phone-sheet [role=switch]:checked { background-color: #1c72ac; background-position: right }
dialog.phone-sheet { inset: auto 0 0; width: 100%; max-width: 480px; max-height: 92%; margin: 0 auto;
  padding: 24px; border-radius: 20px 20px 0 0 }
dialog.phone-sheet::backdrop { background: #3333334c }
@media (prefers-reduced-motion: no-preference) {
  .phone-sheet [role=switch] { transition: background 150ms }
  dialog.phone-sheet { animation: phone-sheet 250ms ease-out }
}
@keyframes phone-sheet { from { transform: translateY(100%) } }
`;

type Sheet = { title: string; lang: string; onEscape(): void; content: Node[] };

/** A sheet that rises over the app and keeps the focus. Returns the function that closes it. */
export function openSheet({ title, lang, onEscape, content }: Sheet) {
  const dialog = element(
    'dialog',
    { className: 'phone-sheet', ariaLabel: title, lang, oncancel: onEscape },
    element('style', {}, SHEET_STYLE),
    element('h2', { tabIndex: -1, autofocus: true }, title),
    ...content,
  );
  // The same key press must not reach the app below.
  dialog.onkeydown = dialog.onkeyup = event => event.stopPropagation();
  document.body.append(dialog);
  dialog.showModal();

  return () => {
    dialog.close();
    dialog.remove();
  };
}

export const toggle = (checked = false) =>
  element('input', { type: 'checkbox', role: 'switch', checked });
