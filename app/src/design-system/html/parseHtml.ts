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
/** These are dropped with their content. Any other unknown element keeps its content. */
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
/** Drawn as a `div`, or the words of one would run into those of the next. */
const PLAIN_BLOCK =
  /^(table|caption|section|article|aside|header|footer|figure|figcaption|center|pre|dl|dt|dd)$/;
const CELL_TAGS = ['td', 'th'];
const SAFE_LINK = /^(https?:|mailto:|tel:|\/)/i;
const SAFE_PICTURE = /^(https?:|\/)/i;
/** Rendering is recursive, and no real content is nested deeper. */
const MAX_DEPTH = 32;

// A quote opens a value only after "=": anywhere else it is a typo or an apostrophe. A tag without
// its ">" matches too, or the rest would be scanned again for each "<" in it.
const MARKUP =
  /<!--[^]*?(?:-->|$)|<[!?][^<>]*>|<(\/?)([a-z][\w:-]*)(?![\w:-])((?:=\s*(?:"[^"]*"|'[^']*'|(?![\s"']))|[^=<>])*)>?/gi;
const ATTRIBUTE = /([\w:-]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|(\S+)))?/g;

type Mark = { name: string; isEnd: boolean; attributes: string };

/** The texts and the tags between them, without the comments and the dropped elements. */
function* piecesOf(html: string): Generator<string | Mark> {
  const markup = new RegExp(MARKUP);
  let position = 0;

  for (let found; (found = markup.exec(html)); position = markup.lastIndex) {
    const [whole, slash, written = '', attributes = ''] = found;
    const name = written.toLowerCase();
    yield html.slice(position, found.index);

    if (name && !whole.endsWith('>')) yield whole;
    else if (!DROPPED_TAGS.includes(name)) yield { name, isEnd: !!slash, attributes };
    else if (!slash && !whole.endsWith('/>'))
      markup.lastIndex = endOf(name, html, markup.lastIndex);
  }
  yield html.slice(position);
}

/** The content of a script is not markup, even if it looks like it. */
function endOf(name: string, html: string, from: number) {
  const end = Object.assign(new RegExp(`</${name}\\s*>`, 'gi'), { lastIndex: from });
  return end.test(html) ? end.lastIndex : html.length;
}

/** Parses external HTML, even malformed, into a tree of the few elements that we render. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = [];
  const open: HtmlElement[] = [];
  const add = (node: HtmlNode) => node && (open.at(-1)?.children ?? root).push(node);
  const depthOf = (...tags: string[]) =>
    open.map(({ tag }) => tags.includes(tag)).lastIndexOf(true);
  const close = (tag: string) => depthOf(tag) >= 0 && open.splice(depthOf(tag));

  function begin(tag: Tag, attributes: string) {
    // The end of a paragraph, a link, a list item or a table's row may be left out.
    if (isBlockTag(tag) && !EMPTY_TAGS.includes(tag)) close('p');
    if (tag === 'a') close('a');
    if (tag === 'li' && depthOf('li') > depthOf('ul', 'ol')) close('li');
    if (tag === 'tr' && depthOf('tr') > depthOf('div')) close('tr');

    const element = elementOf(tag, attributes);
    add(element);
    if (!EMPTY_TAGS.includes(tag) && open.length < MAX_DEPTH) open.push(element);
  }

  for (const piece of piecesOf(html)) {
    if (typeof piece === 'string') {
      add(textOf(piece));
      continue;
    }
    const name = PLAIN_BLOCK.test(piece.name) ? 'div' : piece.name;
    if (piece.isEnd) close(name);
    else if (CELL_TAGS.includes(name)) add(' ');
    else if (isTag(name)) begin(name, piece.attributes);
  }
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
  const address = (tag === 'img' ? SAFE_PICTURE : SAFE_LINK).test(wanted) ? wanted : undefined;
  const sizeOf = (name: string) =>
    Number(attributes.get(name)?.match(/^\d{1,4}(?=(px)?$)/)?.[0]) || undefined;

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
