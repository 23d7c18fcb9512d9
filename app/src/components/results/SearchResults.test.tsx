import { fireEvent, screen } from '@testing-library/react-native';
import type { APITypes } from '@zenta/core';
import { draw } from '#app/design-system/testing/draw';
import { SearchResults } from './SearchResults';

const station = (name: string): APITypes.StationRecord => ({
  name,
  UICStationCode: name,
  synonyms: [],
  parent: null,
  isAgglomeration: false,
  connectedStations: [],
  topOrigin: false,
  topDestination: [],
  geoData: null,
});
const days = [18, 19, 20, 21, 22].map(day => `2026-05-${day}`);
const params = {
  origin: station('Marseille'),
  destination: station('Paris Sud'),
  outboundDate: '2026-05-19',
  inboundDate: '2026-05-20',
  passengers: [],
};

function drawWayBack() {
  const onSearch = jest.fn();
  draw(
    <SearchResults
      direction="inbound"
      today="2026-05-04"
      params={params}
      cause="connection"
      services={[]}
      bestPrices={Object.fromEntries(days.map(date => [date, { date, price: 19 }]))}
      extendedSearchStations={{ destination: station('Paris') }}
      passengersCount={{ adults: 1, children: 0, nbBabies: 0, pets: 0 }}
      Month={() => null}
      onJourneyPress={jest.fn()}
      onSearch={onSearch}
    />,
  );
  return onSearch;
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T08:00:00Z') }));
afterEach(() => jest.useRealTimers());

it('reads the return of a sale backwards, and offers no day before the outbound', () => {
  const onSearch = drawWayBack();
  for (const day of [18, 21]) fireEvent.press(screen.getByTestId(`Day-2026-05-${day}`));

  expect(onSearch.mock.calls).toEqual([[{ ...params, inboundDate: '2026-05-21' }]]);
  expect(screen.getByLabelText(/Paris Sud .* Marseille/)).toBeOnTheScreen();
  expect(screen.queryByTestId('extendSearch')).toBeNull();
  expect(screen.queryByTestId('feedback')).toBeNull();
});
