import { Store } from '@zenta/core';
import { useDeferredValue, useMemo, useState } from 'react';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { InputText } from '../InputText';
import type { HistoryEntry, SearchItem } from './searchLines';
import { type SearchProps, StationSearchSections } from './StationSearchSections';

type Props<Item, Entry> = SearchProps<Item, Entry> & {
  placeholder?: string;
  /** Comparable names of the stations that are no longer served. */
  stationsNotServed?: string[];
};

/** A search field over stations, or over any list of records with a name. */
function StationSearchField<Item extends SearchItem, Entry extends HistoryEntry>({
  placeholder,
  stationsNotServed,
  data,
  ...props
}: Props<Item, Entry>) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const [typed, setTyped] = useState('');
  // The typed text updates at once; the list is deferred.
  const query = useDeferredValue(typed.trim());
  const listed = useMemo(() => Store.Stations.utils.searchStations(data, query), [data, query]);
  const comparable = Store.StationsNotServed.utils.getComparableStationName(query);

  return (
    <Page>
      <Band>
        <InputText
          testID="search-input"
          placeholder={placeholder}
          leftIcon="search16"
          leftIconColor={grey.darker}
          autoCorrect={false}
          autoComplete="off"
          accessibilityHint={t('journeySearch.numberOfResults', { count: listed.length })}
          value={typed}
          onChangeText={setTyped}
        />
      </Band>
      <StationSearchSections
        {...props}
        data={listed}
        query={query}
        isNotServed={!!stationsNotServed?.includes(comparable)}
      />
    </Page>
  );
}

export { StationSearchField as InputSearch };

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.common.white};
`;

const Band = styled.View`
  padding: 0 16px 14px;
  background-color: ${activeTheme.colors.primary.main};
`;
