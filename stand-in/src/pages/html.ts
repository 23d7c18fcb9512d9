/** Markup that is safe to send. */
export class Html {
  constructor(readonly text: string) {}
}

export type Part = Html | string | number | false | null | undefined | Part[];

/** Escapes every value put into it, unless that is itself made by `html`. */
export const html = (fixed: TemplateStringsArray, ...parts: Part[]) =>
  new Html(fixed.reduce((text, next, at) => text + render(parts[at - 1]) + next));

function render(part: Part): string {
  if (part instanceof Html) return part.text;
  if (Array.isArray(part)) return part.map(render).join('');
  if (part === false || part === null || part === undefined) return '';
  return String(part).replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);
}
