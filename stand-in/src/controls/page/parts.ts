import { html, type Html, type Part } from '../../pages/html';

export const section = (id: string, title: string, content: Part) =>
  html`<section id="${id}">
    <h2>${title}</h2>
    ${content}
  </section>`;

/** The page's script keeps its content up to date. */
export const live = (name: string, content: Part) =>
  html`<div data-live="${name}">${content}</div>`;

export const quiet = (text: Part) => html`<span class="quiet">${text}</span>`;

export const badge = (text: Part, tone: 'good' | 'bad' | 'busy' | 'plain') =>
  html`<span class="badge ${tone}">${text}</span>`;

export const code = (text: string) => html`<code>${text}</code>`;

export const table = (heads: string[], rows: Part[][], whenEmpty = '') =>
  rows.length === 0
    ? html`<p class="quiet">${whenEmpty}</p>`
    : html`<table>
        <thead>
          <tr>
            ${heads.map(head => html`<th>${head}</th>`)}
          </tr>
        </thead>
        <tbody>
          ${rows.map(
            cells =>
              html`<tr>
                ${cells.map(cell => html`<td>${cell}</td>`)}
              </tr>`,
          )}
        </tbody>
      </table>`;

/** Sends its fields as JSON to a control, "POST faults". A dot in a name goes one level down. */
export const control = (route: string, label: string, ...fields: Html[]) =>
  html`<form data-route="${route}">${fields}<button>${label}</button><output></output></form>`;

/** A control that is one button. */
export const button = (route: string, label: string, body: object = {}) =>
  html`<form data-route="${route}" data-body="${JSON.stringify(body)}">
    <button>${label}</button><output></output>
  </form>`;

export const input = (
  name: string,
  label: string,
  value: string | number,
  type: string = typeof value,
) =>
  html`<label>
    ${label}
    <input
      name="${name}"
      type="${type === 'number' ? 'number' : 'text'}"
      data-type="${type}"
      value="${value}"
    />
  </label>`;

export const select = (name: string, label: string, options: readonly string[]) =>
  html`<label>
    ${label}
    <select name="${name}">
      ${options.map(option => html`<option>${option}</option>`)}
    </select>
  </label>`;
