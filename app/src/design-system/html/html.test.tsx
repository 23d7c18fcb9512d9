import { fireEvent, screen } from '@testing-library/react-native';
import { draw } from '#app/design-system/testing/draw';
import { callsOf } from '#app/phone/testing';
import { HTML } from './HTML';
import { stackOf } from './htmlLayout';
import { type HtmlNode, parseHtml } from './parseHtml';

const outline = (node: HtmlNode): string =>
  typeof node === 'string'
    ? node
    : `${node.tag}${node.address ? `@${node.address}` : ''}(${node.children.map(outline).join('')})`;

it.each([
  [
    'entities',
    '&Eacute;t&eacute; &#8364;&#x41; &lt;b&gt; &amp;amp; &no; &#99999999;',
    'Été €A <b> &amp; &no; &#99999999;',
  ],
  ['signs that are no tags', '1 < 2 > 0 <3', '1 < 2 > 0 <3'],
  ['ends left out', '<p>a<p>b<ul><li>c<li>d<ul><li>e</ul></ul>', 'p(a)p(b)ul(li(c)li(dul(li(e))))'],
  ['ends that cross or stray', '</p><B>a<i>b</b>c</i>', 'b(ai(b))c'],
  ['unknown elements and comments', '<!doctype html><font x="a>b">a</font><!-- <b> -->b', 'ab'],
  ['numbers that are no characters', '&#xD800;&#1e3;&#b1;', '&#xD800;&#1e3;&#b1;'],
  ['a table', '<table><tr><td>a</td><td>b<tr><td>c</table>d', 'div(tr( a b)tr( c))d'],
  ['blocks that have no look of their own', '<dt>a</dt><dd>b</dd>', 'div(a)div(b)'],
  ['stray quotes', `<p title=l'été>l'un</p><a href="/b"">b</a>`, "p(l'un)a@/b(b)"],
  ['a link in a link', '<a href=/a>a<a href=/b>b', 'a@/a(a)a@/b(b)'],
  ['a script that looks like markup', '<script><!--</script>a<style>b<c d="</STYLE>"b', 'a"b'],
  ['a script', 'a<script>"</b><p>"</script>b<style>p{}', 'ab'],
  [
    'safe addresses',
    `<a href='tel:3635'></a><a href=/help?a=1&amp;b></a>`,
    'a@tel:3635()a@/help?a=1&b()',
  ],
  ['other addresses', '<a href="java&#9;script:x"></a><img src="data:text/html,x">', 'a()img()'],
  ["a link's address on a picture", '<img src="tel:3635">', 'img()'],
])('reads %s', (_, html, expected) => {
  expect(parseHtml(html).map(outline).join('')).toBe(expected);
});

it.each([
  ['120', 120],
  ['120px', 120],
  ['50%', undefined],
  ['-5', undefined],
  ['1e999', undefined],
])('takes a width of %s for %s', (written, width) => {
  expect(parseHtml(`<img width="${written}">`)).toMatchObject([{ width }]);
});

it('draws nothing for a content block without a text', () => {
  draw(<HTML source={{ html: null }} />);

  expect(screen.queryByText(/./)).toBeNull();
});

it('drops whitespace between blocks, and after a space or a line break', () => {
  const stack = stackOf(parseHtml(' <p>a</p>\n <b> b </b> c<br> d'));

  expect(stack.map(entry => [entry].flat().map(outline).join(''))).toEqual(['p(a)', 'b(b )cbr()d']);
});

it('scans an unclosed tag once, and not once for each "<" in it', () => {
  const html = `<a ${'x="<a " '.repeat(100_000)}`;
  const start = performance.now();

  expect(parseHtml(html)).toHaveLength(1);
  expect(performance.now() - start).toBeLessThan(5000);
});

it('renders very deeply nested HTML', () => {
  draw(<HTML source={{ html: `${'<div><b>'.repeat(5000)}deep` }} />);

  expect(screen.getByText('deep')).toBeTruthy();
});

it("applies the caller's styles over its own, and turns a weight into a family", () => {
  const html = '<p>plain</p><h2 class="constructor light">styled</h2>';
  draw(
    <HTML
      source={{ html }}
      baseStyle={{ color: 'red' }}
      tagsStyles={{ h2: { fontSize: 16 } }}
      classesStyles={{ light: { fontWeight: '200' } }}
    />,
  );

  expect(screen.getByText('plain')).toHaveStyle({
    color: 'red',
    fontSize: 12,
    fontFamily: 'ZentaRounded-Book',
  });
  expect(screen.getByText('styled')).toHaveStyle({
    color: 'red',
    fontSize: 16,
    fontFamily: 'ZentaRounded-Light',
  });
});

it("repeats the links, and nothing else, for a phone's screen reader", () => {
  draw(
    <HTML source={{ html: '<p>See <a href="https://zenta.example">the <b>rules</b></a></p>' }} />,
  );

  expect(screen.getAllByText(/See/)).toHaveLength(1);
  fireEvent.press(screen.getAllByRole('link', { name: 'the rules' })[1]!);
  expect(callsOf('links', 'open')).toEqual([['https://zenta.example']]);
});
