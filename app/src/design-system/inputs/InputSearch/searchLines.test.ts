import {
  type HistoryEntry,
  plainLines,
  type SearchItem,
  type SearchLine,
  sectionLines,
} from './searchLines';

const paris = { name: 'Paris' };
const south = { name: 'Paris Sud', parent: 'PAR' };
const lyon = { name: 'Lyon' };
const trip = { originDestinationName: 'Paris – Lyon', formattedDate: '3 mai' };
const titles = { nearby: 'Nearby', history: 'Recent' };

function drawn(line: SearchLine<SearchItem, HistoryEntry>) {
  if (line.kind === 'title') return `# ${line.title}`;
  const name = line.kind === 'item' ? `${line.isMember ? '  ' : ''}${line.item.name}` : 'trip';
  return `${name} ${line.place ? `${line.place.rank}/${line.place.count} ` : ''}${line.border}`;
}

it('lists the sections that have something, and indents no station that shows its distance', () => {
  const lines = sectionLines<SearchItem, HistoryEntry>(
    {
      nearbyStations: [
        { ...south, distance: 3 },
        { ...south, distance: 0 },
      ],
      searchHistory: [trip, { ...trip, formattedDate: '4 mai' }],
      topResults: [],
      topResultsLabel: 'Top',
      data: [paris, south, lyon],
    },
    titles,
  );

  expect(lines.map(drawn)).toEqual([
    '# Nearby',
    'Paris Sud 1/2 none',
    '  Paris Sud 2/2 top',
    '# Recent',
    'trip 1/2 none',
    'trip 2/2 top',
    'Paris 1/3 none',
    '  Paris Sud 2/3 top',
    'Lyon 3/3 top',
  ]);
  expect(new Set(lines.map(line => line.key)).size).toBe(lines.length);
});

it.each([
  [false, ['Paris bottom', '  Paris Sud none']],
  [true, ['Paris bottom', 'Paris Sud bottom']],
])('lists matches with agglomerations hidden: %s', (hideAgglomeration, lines) => {
  expect(plainLines([paris, south], { hideAgglomeration }).map(drawn)).toEqual(lines);
});
