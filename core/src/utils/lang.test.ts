import { BidirectionalMap } from './lang';

it('reads a map both ways, and remembers a value that was replaced', () => {
  const cities = new BidirectionalMap([
    ['lyon', 'LYS'],
    ['paris', 'PAR'],
  ]);
  cities.setRecord('lyon', 'LYO');

  expect([cities.getValue('lyon'), cities.getKey('LYS')]).toEqual(['LYO', 'lyon']);
  expect(cities.matchKey('paris-lyon')).toBe('lyon');
  expect(cities.matchValue('LYO-PAR')).toBe('PAR');
  expect(cities.matchKey('nantes')).toBeUndefined();
});
