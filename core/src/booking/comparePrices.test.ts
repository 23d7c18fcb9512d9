import dayjs from 'dayjs';
import fr from 'dayjs/locale/fr';
import {
  calculatePivotDates,
  calculateTextIntervalDates,
  generateTableHeadingDates,
  generateTableLinesData,
} from './comparePrices';

const inFrench = (date: string) => dayjs(date).locale(fr);

it('opens a window of five days around each date that is given', () => {
  expect(calculatePivotDates('2026-12-31')).toEqual({
    outboundBeginDate: '2026-12-29',
    outboundEndDate: '2027-01-02',
    inboundBeginDate: '',
    inboundEndDate: '',
  });
});

it.each([
  ['2026-05-01', '2026-05-31', 'Mai 2026'],
  ['2026-12-30', '2027-01-02', 'Décembre 2026 - Janvier 2027'],
  ['2026-05-01', '2027-05-01', 'Mai 2026 - Mai 2027'],
])('titles the table from %s to %s "%s"', (begin, end, title) => {
  expect(calculateTextIntervalDates(begin, end, inFrench)).toBe(title);
});

it('heads the table with a hidden corner and the days', () => {
  expect(generateTableHeadingDates('2026-05-31', '2026-06-01', inFrench)).toMatchObject([
    { id: 1, hidden: true },
    { id: 2, hidden: false, date: '31\nmai', isRowFirst: true, isRowLast: false },
    { id: 3, dateInitialFormat: '2026-06-01', isRowFirst: false, isRowLast: true },
  ]);
});

it('gives each day a row with its prices in order, also a day that has none', () => {
  const pair = { outboundDate: '2026-05-02', isBestPrice: false, isPromo: false };
  const prices = [
    { ...pair, inboundDate: '2026-05-10', price: 0 },
    { ...pair, inboundDate: '2026-05-09', price: 38 },
  ];

  expect(generateTableLinesData('2026-05-01', '2026-05-02', prices, inFrench)).toMatchObject([
    [{ id: 1, date: '01\nmai', isRowFirst: true }],
    [
      { id: 2, date: '02\nmai' },
      { id: 3, price: 38, isColFirst: true, isColLast: false, isRowLast: true },
      { id: 4, price: 0, isColFirst: false, isColLast: true, isRowLast: true },
    ],
  ]);
});
