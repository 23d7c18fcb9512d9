import { where, text } from '../frame/input';
import type { Call } from '../frame/operation';
import { html, type Html } from './html';

const STYLE = html`<style>
  * {
    box-sizing: border-box;
  }
  body {
    margin: 0;
    background: #f3f5f8;
    color: #1c2733;
    font:
      16px/1.5 system-ui,
      sans-serif;
  }
  header {
    padding: 14px 24px;
    background: #14304f;
    color: #fff;
    font-weight: 800;
    letter-spacing: 0.14em;
  }
  main {
    max-width: 440px;
    margin: 0 auto;
    padding: 24px;
    overflow-wrap: anywhere;
  }
  h1 {
    margin: 0 0 12px;
    font-size: 24px;
    line-height: 1.25;
  }
  a {
    color: #0b62b8;
  }
  code {
    padding: 2px 6px;
    border-radius: 4px;
    background: #e2e7ee;
  }
  form {
    display: grid;
    gap: 12px;
    margin-top: 20px;
  }
  label {
    display: grid;
    gap: 4px;
    font-size: 14px;
    font-weight: 600;
  }
  input,
  button {
    padding: 12px 16px;
    border: 1px solid #b9c3cf;
    border-radius: 10px;
    background: #fff;
    color: inherit;
    font: inherit;
  }
  label:has([type='checkbox']) {
    display: flex;
    gap: 8px;
  }
  input {
    min-width: 0;
    font-size: 16px;
    font-weight: 400;
  }
  button {
    font-weight: 600;
    cursor: pointer;
  }
  button:first-of-type {
    border-color: #0b62b8;
    background: #0b62b8;
    color: #fff;
  }
  [role='alert'] {
    padding: 12px 16px;
    border-radius: 10px;
    background: #fde8e8;
    color: #9b1c1c;
  }
</style>`;

/** The whole address of a page, in the caller's language. */
export const pageAddress = (call: Call, path: string, query?: Record<string, string>) =>
  `${call.origin}/sales${path}?${new URLSearchParams({ lang: call.language, ...query })}`;

export function page(call: Call, title: string, content: Html, status = 200) {
  const body = html`
    <header>ZENTA</header>
    <main>
      <h1>${title}</h1>
      ${content}
    </main>
  `;
  const response = htmlResponse({ language: call.language, title, style: STYLE, body }, status);
  const ancestors = ["'self'", ...call.settings.appOrigins].join(' ');
  response.headers.set('Content-Security-Policy', `frame-ancestors ${ancestors}`);
  return response;
}

type Document = { language: string; title: string; style: Html; body: Html };

export function htmlResponse({ language, title, style, body }: Document, status = 200) {
  const { text } = html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        ${style}
      </head>
      <body>
        ${body}
      </body>
    </html>`;

  const headers = { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' };
  return new Response(text, { status, headers });
}

/** Buttons by their ids. A press posts the id as `choice`, with the fields, to the same address. */
export const choices = (labels: Record<string, string>, fields?: Html) =>
  html`<form method="post">
    ${fields}
    ${Object.entries(labels).map(
      ([id, label]) => html`<button id="${id}" name="choice" value="${id}">${label}</button>`,
    )}
  </form>`;

/** An address that a page may navigate to. These schemes would run a caller's text as a script. */
export const address = where(
  text,
  'an address',
  value => URL.canParse(value) && !/^(javascript|data|vbscript):$/.test(new URL(value).protocol),
);

/**
 * Navigates to an address. Never by a redirect: the app must be asked about the load, and its frame
 * needs a moment to attach to a new page.
 */
export function leaveFor(call: Call, target: string) {
  const content = html`
    <p>
      <a id="continue" href="${address(target, 'The target')}"
        >${call.t('Continuer', 'Continue')}</a
      >
    </p>
    <script>
      setTimeout(
        () => location.assign(document.getElementById('continue').getAttribute('href')),
        200,
      );
    </script>
  `;
  return page(call, call.t('Un instant…', 'One moment…'), content);
}

export function problemPage(call: Call, { status, message }: { status: number; message: string }) {
  const title = call.t('Cette page est indisponible', 'This page is not available');
  return page(call, title, html`<p role="alert">${message}</p>`, status);
}
