import { extractGlobalTravelInfo, extractResBannerInfo } from './resultNotices';
import { aService, aServiceSegment } from './testing/records';

const result = (id: string, ...texts: string[]) =>
  aService({ id, segments: texts.map(content => aServiceSegment({ travelInfo: [{ content }] })) });

it.each([
  ['on every result', [result('1', 'works', 'bar'), result('2', 'bar', 'works')], ['works', 'bar']],
  ['missing on one result', [result('1', 'works', 'works'), result('2')], []],
  ['twice on one result', [result('1', 'works', 'works'), result('2', 'works')], ['works']],
  ['on two results with one key', [result('1', 'works'), result('1', 'works')], []],
  ['without a text', [result('1', '')], []],
  ['without results', undefined, []],
])('travel information %s', (_, results, common) => {
  expect(extractGlobalTravelInfo(results)).toEqual(common);
});

it('takes the banner from the first result that has both its text and its picture', () => {
  const resBannerTxt = { title: 'Sale', content: 'All seats at 19 €' };
  const banner = { resBannerTxt, resBannerImg: { content: '/sale.png' } };
  const incomplete = [
    aService({ resBannerTxt }),
    aService({ resBannerTxt, resBannerImg: { content: '' } }),
  ];

  expect(extractResBannerInfo(incomplete)).toBeUndefined();
  expect(extractResBannerInfo([...incomplete, aService(banner)])).toEqual(banner);
});
