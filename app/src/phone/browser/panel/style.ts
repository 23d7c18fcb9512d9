export const PANEL_STYLE = `
.phone-panel { position: fixed; z-index: 9000; inset: auto 0 0; height: 62%; display: flex; flex-direction: column;
  border-radius: 16px 16px 0 0; box-shadow: 0 0 24px #0004; font-size: 13px; overflow: hidden }
@media (min-width: 700px) { .phone-panel { inset: 0 0 0 auto; width: 400px; height: auto; border-radius: 0 } }
.phone-panel :is(header, nav, footer) { display: flex; gap: 8px; align-items: center; padding: 8px 16px }
.phone-panel :is(header, footer) { justify-content: space-between }
.phone-panel nav { padding-top: 0; border-bottom: 1px solid #d8d8d8 }
.phone-panel nav button { flex: 1 }
.phone-panel footer { border-top: 1px solid #d8d8d8 }
.phone-panel .page { flex: 1; padding: 0 16px 16px; overflow: auto; overscroll-behavior: contain }
.phone-panel h3 { margin: 16px 0 4px; color: #5b5b5b; font-size: 11px; letter-spacing: 0.06em; text-transform: uppercase }
.phone-panel button { min-height: 32px; padding: 2px 12px; border-width: 1px; white-space: nowrap }
.phone-panel button[aria-pressed=true] { background: #1c72ac; color: #fff }
.phone-panel :is(input:not([role]), select) { width: 150px; min-width: 0; height: 32px; padding: 0 8px; border: 1px solid #8c8c8c;
  border-radius: 6px; background: #fff; color: inherit; font: inherit }
.phone-panel :is(label, .setting) { min-height: 44px; padding: 4px 0 }
.phone-panel .setting { display: flex; gap: 16px; align-items: center; justify-content: space-between; border-top: 1px solid #ececec }
.phone-panel .row { display: flex; gap: 8px; margin: 8px 0 }
.phone-panel .row input:not([role]) { flex: 1 }
.phone-panel ol { margin: 0; padding: 0; list-style: none }
.phone-panel ol:empty::after { content: 'No calls.'; color: #5b5b5b }
.phone-panel li { border-top: 1px solid #ececec }
.phone-panel summary { padding: 6px 0; color: inherit; overflow: hidden; text-overflow: ellipsis; white-space: nowrap }
.phone-panel :is(time, code, pre) { color: #5b5b5b; font: 11px/1.5 ui-monospace, monospace }
.phone-panel pre { margin: 0 0 8px; padding: 8px; border-radius: 6px; background: #f1f2f6; color: #333; white-space: pre-wrap }
.phone-panel .navigation-bar { padding: 2px; border-top: 1px solid #d8d8d8; font-size: 11px; text-align: center }
.phone-panel .navigation-bar:empty { display: none }
`;
