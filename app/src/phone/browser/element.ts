type Child = Node | string;

/** Creates a DOM element. Strings are inserted as text, never as HTML. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...children: Child[]
) {
  const made = document.createElement(tag);
  Object.assign(made, properties);
  made.append(...children);
  return made;
}

export const button = (label: string, onclick: () => void, className = '') =>
  element('button', { type: 'button', className, onclick }, label);
