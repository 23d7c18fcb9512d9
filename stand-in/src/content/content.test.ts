import { Constants, type APITypes } from '@zenta/core';
import { inflateSync } from 'node:zlib';
import { codes } from '../railway/network';
import { connect } from '../testing/connect';

async function blocksOf(names: readonly string[], language = 'fr-FR', more = '') {
  const query = names.map((name, at) => `block[${at}]=${name}`).join('&');
  const { send } = connect();
  return (await send<APITypes.CmsBlock[]>(`GET /Data/cms?${query}${more}`, undefined, { language }))
    .data;
}

it.each(['fr-FR', 'en-GB'])('has every block that the app asks for, in %s', async language => {
  const names = [...Constants.APP_CMS_BLOCKS_TO_FETCH, 'POP_VIRELO_TXT', 'PROMO_MESSAGE_CALENDAR'];
  const blocks = await blocksOf(['constructor', ...names], language);

  expect(blocks.map(({ name }) => name)).toEqual(names);
  expect(blocks.filter(({ title, content }) => !title || !content)).toEqual([]);
});

it.each([
  [`&origin=${codes.barcelona}&destination=${codes.madrid}`, 1],
  [`&origin=${codes.paris}&destination=${codes.barcelona}`, 1],
  [`&origin=${codes.paris}&destination=${codes.lyon}`, 0],
])('promotes Barcelona only in its own searches: %s', async (search, count) => {
  expect(await blocksOf(['RESULT_VIRELO'], 'fr-FR', search)).toHaveLength(count);
});

it('serves the picture and the page that the news point to', async () => {
  const { fetch } = connect();
  const [news] = await blocksOf(['ACTU_HP']);
  const { imgUrl, linkUrl } = JSON.parse(news?.content ?? '');

  const png = Buffer.from(await (await fetch(imgUrl)).arrayBuffer());
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)];
  expect(inflateSync(png.subarray(41, -16))).toHaveLength((width * 4 + 1) * height);

  const page = await (await fetch(`${linkUrl}&q='x'`)).text();
  expect(page).toContain('/sales/site/destinations/marseille?lang=fr&#38;q=');
});

it('lets only the app put a page into a frame', async () => {
  const { headers } = await connect({ appOrigins: ['https://app.test'] }).fetch('/sales/site/faq');
  expect(headers.get('Content-Security-Policy')).toBe("frame-ancestors 'self' https://app.test");
});

it('serves the terms as a PDF with a valid cross-reference table', async () => {
  const file = await (await connect().fetch('/sales/site/tos/cgu.pdf')).text();
  const starts = Array.from(file.matchAll(/^(\d{10}) 00000 n/gm), ([, start]) => Number(start));
  expect(starts.map(start => file.slice(start, start + 7))).toEqual(
    [1, 2, 3, 4, 5].map(number => `${number} 0 obj`),
  );
});
