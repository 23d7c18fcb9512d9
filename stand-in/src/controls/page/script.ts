import { html } from '../../pages/html';

/** Sends the forms to the controls, and draws the live parts again from the page itself. */
export const script = html`<script>
  function valueOf({ value, dataset }) {
    if (dataset.type === 'list') return value.split(' ').filter(Boolean);
    if (dataset.type === 'number') return value === '' ? undefined : Number(value);
    return value;
  }

  function bodyOf(form) {
    const body = JSON.parse(form.dataset.body ?? '{}');
    for (const field of form.querySelectorAll('[name]')) {
      const [outer, inner] = field.name.split('.');
      body[outer] = inner ? { [inner]: valueOf(field) } : valueOf(field);
    }
    return JSON.stringify(body);
  }

  async function refresh() {
    const text = await (await fetch('/standin/')).text();
    const page = new DOMParser().parseFromString(text, 'text/html');
    for (const fresh of page.querySelectorAll('[data-live]')) {
      const shown = document.querySelector('[data-live=' + fresh.dataset.live + ']');
      if (shown.innerHTML !== fresh.innerHTML) shown.innerHTML = fresh.innerHTML;
    }
  }

  document.addEventListener('submit', async event => {
    event.preventDefault();
    const form = event.target;
    const [method, path] = form.dataset.route.split(' ');
    const response = await fetch('/standin/' + path, { method, body: bodyOf(form) });
    if (path === 'reset') return location.reload();

    const output = form.querySelector('output');
    output.className = response.ok ? '' : 'refused';
    output.textContent = response.ok ? 'Done' : (await response.json()).message;
    if (response.ok) setTimeout(() => (output.textContent = ''), 2000);
    await refresh();
  });

  // While the server is unreachable, the page stays as it is.
  setInterval(() => document.hidden || refresh().catch(() => {}), 1500);
</script>`;
