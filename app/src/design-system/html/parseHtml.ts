import { decodeEntities } from './entities';

const BLOCKS = [
  'div',
  'p',
  'ul',
  'ol',
  'li',
  'tr',
  'blockquote',
  'hr',
  'img',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
] as const;
const INLINES = ['span', 'a', 'b', 'strong', 'i', 'em', 'u', 's', 'small', 'br'] as const;

export type Tag = (typeof BLOCKS)[number] | (typeof INLINES)[number];

export type HtmlNode = string | HtmlElement;

export type HtmlElement = {
  tag: Tag;
  classes: string[];
  /** The `style` attribute, as it was written. */
  css?: string;
  /** Where a link leads, or where a picture comes from. */
  address?: string;
  alt?: string;
  width?: number;
  height?: number;
  children: HtmlNode[];
};

const isOneOf = <Name extends string>(names: readonly Name[], name: string): name is Name =>
  (names as readonly string[]).includes(name);

const isTag = (name: string) => isOneOf([...BLOCKS, ...INLINES], name);
export const isBlockTag = (tag: Tag) => isOneOf(BLOCKS, tag);

const EMPTY_TAGS = ['br', 'hr', 'img'];
/** These go with all that they hold. Any other unknown element leaves its content behind. */
const DROPPED_TAGS = [
  'script',
  'style',
  'title',
  'template',
  'iframe',
  'object',
  'svg',
  'textarea',
];
const CELL_TAGS = ['td', 'th'];
const SAFE_ADDRESS = /^(https?:|mailto:|tel:|\/)/i;
/** Drawing is recursive, and no real text is nested deeper. */
const MAX_DEPTH = 32;

const MARKUP =
  /<!--[^]*?(?:-->|$)|<[!?][^<>]*>|<(\/?)([a-z][\w:-]*)(?![\w:-])((?:"[^"]*"|'[^']*'|[^"'<>])*)>/gi;
const ATTRIBUTE = /([\w:-]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|(\S+)))?/g;

/** Reads HTML from outside, however broken, into a tree of the few elements that we draw. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = [];
  const open: HtmlElement[] = [];
  const add = (node: HtmlNode) => node && (open.at(-1)?.children ?? root).push(node);
  const depthOf = (...tags: string[]) =>
    open.map(({ tag }) => tags.includes(tag)).lastIndexOf(true);
  const close = (tag: string) => depthOf(tag) >= 0 && open.splice(depthOf(tag));

  let position = 0;
  let dropped: string | undefined;

  for (const { 0: markup, 1: slash, 2: written = '', 3: attributes = '', index } of html.matchAll(
    MARKUP,
  )) {
    const name = written.toLowerCase();
    if (!dropped) add(textOf(html.slice(position, index)));
    position = index + markup.length;

    if (dropped) {
      if (slash && name === dropped) dropped = undefined;
    } else if (slash) {
      close(name);
      if (CELL_TAGS.includes(name)) add(' ');
    } else if (DROPPED_TAGS.includes(name)) {
      if (!markup.endsWith('/>')) dropped = name;
    } else if (isTag(name)) {
      // The end of a paragraph or of a list item may be left out.
      if (isBlockTag(name) && !EMPTY_TAGS.includes(name)) close('p');
      if (name === 'li' && depthOf('li') > depthOf('ul', 'ol')) close('li');

      const element = elementOf(name, attributes);
      add(element);
      if (!EMPTY_TAGS.includes(name) && open.length < MAX_DEPTH) open.push(element);
    }
  }

  if (!dropped) add(textOf(html.slice(position)));
  return root;
}

const textOf = (written: string) => decodeEntities(written.replace(/[ \t\r\n]+/g, ' '));

function elementOf(tag: Tag, written: string): HtmlElement {
  const attributes = new Map(
    Array.from(written.matchAll(ATTRIBUTE), ([, name = '', double, single, bare]) => [
      name.toLowerCase(),
      decodeEntities(double ?? single ?? bare ?? '').trim(),
    ]),
  );
  const wanted = attributes.get(tag === 'img' ? 'src' : 'href') ?? '';
  const address = SAFE_ADDRESS.test(wanted) ? wanted : undefined;
  const sizeOf = (name: string) => Number(attributes.get(name)) || undefined;

  return {
    tag,
    classes: attributes.get('class')?.split(/\s+/) ?? [],
    css: attributes.get('style'),
    address,
    alt: attributes.get('alt'),
    width: sizeOf('width'),
    height: sizeOf('height'),
    children: [],
  };
}
