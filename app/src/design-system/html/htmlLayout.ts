import { type HtmlElement, type HtmlNode, isBlockTag } from './parseHtml';

/** Texts and inline elements that flow together, as in a paragraph. */
export type Run = HtmlNode[];

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (isBlockTag(node.tag) || node.children.some(isBlock));

/** What is stacked vertically: the blocks, and the inline runs between them. */
export function stackOf(nodes: HtmlNode[]) {
  const stack: (HtmlElement | Run)[] = [];

  for (const node of nodes) {
    const last = stack.at(-1);
    if (isBlock(node)) stack.push(node);
    else if (Array.isArray(last)) last.push(node);
    else stack.push([node]);
  }

  return stack
    .map(entry => (Array.isArray(entry) ? withoutSpareBlanks(entry) : entry))
    .filter(entry => !Array.isArray(entry) || entry.length > 0);
}

/** Collapses whitespace as a browser does, also across element boundaries. */
function withoutSpareBlanks(run: Run) {
  let isAfterBlank = true;

  const collapse = (nodes: Run): Run =>
    nodes.flatMap((node): Run => {
      if (typeof node !== 'string') {
        isAfterBlank ||= node.tag === 'br';
        return [{ ...node, children: collapse(node.children) }];
      }
      const text = isAfterBlank ? node.replace(/^ /, '') : node;
      if (text) isAfterBlank = text.endsWith(' ');
      return text ? [text] : [];
    });

  return collapse(run);
}

export const plainTextOf = (node: HtmlNode): string =>
  typeof node === 'string' ? node : node.children.map(plainTextOf).join('');

export const linksOf = (nodes: HtmlNode[]): HtmlElement[] =>
  nodes.flatMap(node => {
    if (typeof node === 'string') return [];
    return node.tag === 'a' && node.address ? [node] : linksOf(node.children);
  });
