import { type ReactNode, useCallback, useEffect, useMemo, useRef } from 'react';
import { FlatList } from 'react-native';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { type IconName, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import {
  type HistoryEntry,
  plainLines,
  type SearchItem,
  type SearchLine,
  sectionLines,
  type Sections,
} from './searchLines';
import { SearchRow } from './SearchRow';
import { type ShortcutProps, Shortcuts } from './Shortcuts';

export type SearchProps<Item, Entry> = Sections<Item, Entry> &
  ShortcutProps<Item> & {
    /** Compared by name. */
    selectedItem?: { name: string } | null;
    iconName?: IconName;
    isLoading?: boolean;
    noDataTranslation?: string;
    /** Shown in place of a list that could not be loaded. */
    problem?: ReactNode;
    onSelectSearchHistory?(entry: Entry): void;
  };

type Props<Item, Entry> = SearchProps<Item, Entry> & { query: string; isNotServed: boolean };

/** The content below the search field. */
export function StationSearchSections<Item extends SearchItem, Entry extends HistoryEntry>(
  props: Props<Item, Entry>,
) {
  const { t } = useIntl();

  if (props.isLoading) return <LargeLoader />;
  if (props.problem) return <Problem>{props.problem}</Problem>;
  if (props.isNotServed)
    return <Notice role="status">{t('journeySearch.stationNotServed')}</Notice>;
  if (props.data.length === 0) return <Notice role="status">{props.noDataTranslation}</Notice>;

  const hasSections = !props.query && (!!props.topResults?.length || !props.hideGeolocation);
  return <Results {...props} hasSections={hasSections} />;
}

function Results<Item extends SearchItem, Entry extends HistoryEntry>(
  props: Props<Item, Entry> & { hasSections: boolean },
) {
  type Line = SearchLine<Item, Entry>;
  const { query, iconName } = props;
  const selectedName = props.selectedItem?.name;
  const lines = useLines(props);
  const list = useRef<FlatList<Line>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [query]);

  // Both keep their identity, so that no row re-renders.
  const latest = useLatest(props);
  const choose = useCallback(
    (line: Line) => {
      if (line.kind === 'item') latest.current.onChange(line.item);
      if (line.kind === 'history') latest.current.onSelectSearchHistory?.(line.entry);
    },
    [latest],
  );
  const renderLine = useCallback(
    ({ item: line }: { item: Line }) => (
      <SearchRow
        line={line}
        iconName={iconName}
        isSelected={line.kind === 'item' ? line.item.name === selectedName : false}
        onChoose={choose}
      />
    ),
    [choose, iconName, selectedName],
  );

  return (
    <FlatList
      ref={list}
      data={lines}
      renderItem={renderLine}
      initialNumToRender={14}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={props.hasSections ? <Shortcuts {...props} /> : null}
      ListFooterComponent={Spacer}
    />
  );
}

function useLines<Item extends SearchItem, Entry extends HistoryEntry>(
  props: Sections<Item, Entry> & { hasSections: boolean },
) {
  const { data, nearbyStations, searchHistory, topResults } = props;
  const { topResultsLabel, allResultsLabel, hideAgglomeration, hasSections } = props;
  const { t } = useIntl();

  return useMemo(() => {
    if (!hasSections) return plainLines(data, { hideAgglomeration });
    const lists = { data, nearbyStations, searchHistory, topResults };
    return sectionLines(
      { ...lists, topResultsLabel, allResultsLabel, hideAgglomeration },
      {
        nearby: t('journeySearch.stationLists.nearbyStations.title'),
        history: t('journeySearch.stationLists.searchHistory'),
      },
    );
  }, [
    data,
    nearbyStations,
    searchHistory,
    topResults,
    topResultsLabel,
    allResultsLabel,
    hideAgglomeration,
    hasSections,
    t,
  ]);
}

const Notice = styled(Text)`
  margin: ${activeTheme.spaces.l}px ${activeTheme.spaces.xs}px 0;
  color: ${activeTheme.colors.grey.darker};
  text-align: center;
`;

const Problem = styled.View`
  padding: ${activeTheme.spaces.xs}px;
`;

const Spacer = styled.View`
  height: 40px;
`;
