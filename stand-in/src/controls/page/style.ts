import { html } from '../../pages/html';

export const style = html`<style>
  :root {
    --ink: #1c2733;
    --quiet: #5d6b7a;
    --line: #e2e7ee;
    --blue: #0b62b8;
    --navy: #14304f;
  }
  * {
    box-sizing: border-box;
  }
  body {
    margin: 0;
    background: #f3f5f8;
    color: var(--ink);
    font:
      14px/1.45 system-ui,
      sans-serif;
  }
  a {
    color: var(--blue);
    font-weight: 600;
    text-decoration: none;
  }
  a:hover {
    text-decoration: underline;
  }
  code {
    font:
      13px ui-monospace,
      monospace;
  }
  .quiet {
    color: var(--quiet);
  }

  header {
    position: sticky;
    top: 0;
    z-index: 1;
    display: flex;
    flex-wrap: wrap;
    gap: 8px 16px;
    align-items: center;
    padding: 12px 24px;
    background: var(--navy);
    color: #fff;
  }
  header h1 {
    margin: 0 auto 0 0;
    font-size: 18px;
    font-weight: 400;
  }
  header b {
    margin-right: 6px;
    letter-spacing: 0.14em;
  }
  header a {
    color: inherit;
  }
  header [data-live] {
    display: flex;
    gap: 16px;
    align-items: center;
  }
  header form[data-route] {
    margin: 0;
  }
  header button {
    border-color: #ffffff59;
    background: none;
    color: inherit;
  }
  header output {
    display: none;
  }

  main {
    display: grid;
    grid-template-columns: minmax(0, 3fr) minmax(0, 2fr);
    gap: 20px;
    align-items: start;
    max-width: 1320px;
    margin: 0 auto;
    padding: 24px;
  }
  @media (max-width: 960px) {
    main {
      grid-template-columns: minmax(0, 1fr);
      padding: 12px;
    }
  }
  section {
    margin-bottom: 20px;
    padding: 16px 20px;
    border: 1px solid var(--line);
    border-radius: 12px;
    background: #fff;
  }
  section p {
    margin: 8px 0 0;
  }
  h2 {
    margin: 0 0 8px;
    font-size: 16px;
  }

  [data-live] {
    max-height: 384px;
    overflow: auto;
  }
  table {
    width: 100%;
    border-collapse: collapse;
    font-variant-numeric: tabular-nums;
  }
  th {
    position: sticky;
    top: 0;
    background: #fff;
    color: var(--quiet);
    font-size: 12px;
    text-align: left;
  }
  th,
  td {
    padding: 6px 12px 6px 0;
    border-bottom: 1px solid var(--line);
  }
  tr:last-child td {
    border: 0;
  }
  .badge {
    padding: 2px 8px;
    border-radius: 10px;
    font-size: 12px;
    font-weight: 600;
    white-space: nowrap;
  }
  .good {
    background: #e1f4e6;
    color: #17632e;
  }
  .bad {
    background: #fde8e8;
    color: #9b1c1c;
  }
  .busy {
    background: #fdf1d6;
    color: #7a4f01;
  }
  .plain {
    background: var(--line);
    color: var(--quiet);
  }

  summary {
    padding: 6px 0;
    font-weight: 600;
    cursor: pointer;
  }
  dl {
    display: grid;
    grid-template-columns: max-content 1fr;
    gap: 4px 16px;
    margin: 2px 0 10px 14px;
  }
  dt code {
    user-select: all;
  }
  dd {
    margin: 0;
    color: var(--quiet);
  }

  form {
    display: flex;
    flex-wrap: wrap;
    gap: 10px;
    align-items: center;
    margin: 10px 0;
  }
  form:has(label) {
    display: grid;
    grid-template-columns: repeat(auto-fill, minmax(180px, 1fr));
  }
  form:has(label) button {
    grid-column: 1;
    border-color: var(--blue);
    background: var(--blue);
    color: #fff;
  }
  label {
    display: grid;
    gap: 2px;
    color: var(--quiet);
    font-size: 12px;
  }
  input,
  select,
  button {
    min-width: 0;
    height: 34px;
    padding: 0 10px;
    border: 1px solid #b9c3cf;
    border-radius: 8px;
    background: #fff;
    color: var(--ink);
    font:
      14px system-ui,
      sans-serif;
  }
  button {
    padding: 0 14px;
    font-weight: 600;
    cursor: pointer;
  }
  form:has(label) output {
    grid-column: 2 / -1;
  }
  output {
    color: #17632e;
  }
  output.refused {
    color: #9b1c1c;
  }
</style>`;
