import { useState } from 'react';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { InputSearch, InputSwitch } from '#app/DesignSystem';
import { Shelf, useReport } from '#app/gallery/Specimen';
import { useIntl } from '#app/intl';

const TOWNS = ['Angers', 'Besançon', 'Évry', 'Lille', 'Lyon', 'Nîmes', 'Paris', 'Saint-Étienne'];
const QUARTERS = ['Centre', 'Aéroport'];

const STATIONS = TOWNS.flatMap(town => [
  { name: `${town} (toutes gares)`, UICStationCode: town, parent: null },
  ...QUARTERS.map(quarter => ({
    name: `${town} ${quarter}`,
    UICStationCode: `${town} ${quarter}`,
    parent: town,
  })),
]);
const TOP = STATIONS.filter(({ UICStationCode }) => ['Lyon', 'Paris'].includes(UICStationCode));
const NEARBY = STATIONS.slice(7, 9).map((station, index) => ({
  ...station,
  distance: 3 + 9 * index,
}));
const HISTORY = [{ originDestinationName: 'Paris – Nîmes', formattedDate: '3 mai' }];

/** "Around me" fails at the first press and finds stations at the second. "Brest" is not served. */
export function SearchPage() {
  const { t } = useIntl();
  const { primary } = useTheme().colors;
  const [shown, report] = useReport();
  const [selected, setSelected] = useState<{ name: string }>();
  const [tries, setTries] = useState(0);
  const [isLoading, setIsLoading] = useState(false);

  return (
    <Box testID="page" style={{ flex: 1 }}>
      <Box style={{ height: 14, backgroundColor: primary.main }} />
      <InputSearch
        data={STATIONS}
        placeholder="Gare d’arrivée"
        iconName="destination16"
        isLoading={isLoading}
        stationsNotServed={['brest']}
        noDataTranslation={t('journeySearch.emptyStations')}
        favouriteStation={STATIONS[10]}
        shouldShowSearchAnywhere
        topResults={TOP}
        topResultsLabel={t('journeySearch.stationLists.topStations')}
        allResultsLabel={t('journeySearch.stationLists.allStations')}
        getCurrentPosition={() => setTries(tries + 1)}
        errorMessage={
          tries === 1 ? t('journeySearch.stationLists.geolocation.permissionError') : undefined
        }
        nearbyStations={tries > 1 ? NEARBY : undefined}
        searchHistory={HISTORY}
        onSelectSearchHistory={entry => report(entry.originDestinationName)}
        selectedItem={selected}
        onChange={station => {
          setSelected(station);
          report(station.UICStationCode);
        }}
      />
      <Shelf padding="xxs">
        <InputSwitch accessibilityLabel="Loading" checked={isLoading} onChange={setIsLoading} />
        <Text size="s">Loading</Text>
        {shown}
      </Shelf>
    </Box>
  );
}
