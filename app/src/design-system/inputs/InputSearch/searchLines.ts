export type SearchItem = {
  name: string;
  key?: string;
  UICStationCode?: string;
  /** The code of its agglomeration. */
  parent?: string | null;
  /** Whole kilometres from the traveller. */
  distance?: number;
};

export type HistoryEntry = { originDestinationName: string; formattedDate: string; key?: string };

export type Place = { rank: number; count: number };
type RowLook = { key: string; border: 'top' | 'bottom' | 'none'; place?: Place };

/** Titles and rows are in one flat list, which is much cheaper to scroll than sections. */
export type SearchLine<Item, Entry> =
  | { kind: 'title'; key: string; title: string }
  | ({ kind: 'item'; item: Item; distance?: number; isMember: boolean } & RowLook)
  | ({ kind: 'history'; entry: Entry } & RowLook);

type Options = { hideAgglomeration?: boolean };

export function plainLines<Item extends SearchItem>(items: Item[], { hideAgglomeration }: Options) {
  const keyOf = uniqueKeys();

  return items.map((item): SearchLine<Item, never> => {
    const isMember = !!item.parent && !hideAgglomeration;
    return {
      kind: 'item',
      key: keyOf(item.name),
      item,
      isMember,
      border: isMember ? 'none' : 'bottom',
    };
  });
}

export type Sections<Item, Entry> = Options & {
  data: Item[];
  nearbyStations?: Item[];
  searchHistory?: Entry[];
  topResults?: Item[];
  topResultsLabel?: string;
  allResultsLabel?: string;
};

export function sectionLines<Item extends SearchItem, Entry extends HistoryEntry>(
  sections: Sections<Item, Entry>,
  titles: { nearby: string; history: string },
) {
  type Line = SearchLine<Item, Entry>;
  const keyOf = uniqueKeys();

  const itemLine = (item: Item, look: Omit<RowLook, 'key'>): Line => {
    const { key = item.name, parent, distance } = item;
    const isMember = !distance && !!parent && !sections.hideAgglomeration;
    const border = isMember ? 'top' : look.border;
    return { ...look, kind: 'item', key: keyOf(key), item, distance, isMember, border };
  };

  const historyLine = (entry: Entry, look: Omit<RowLook, 'key'>): Line => {
    return {
      ...look,
      kind: 'history',
      key: keyOf(entry.key ?? entry.originDestinationName),
      entry,
    };
  };

  function section<Member>(
    title: string | undefined,
    members: Member[] | undefined,
    lineOf: (member: Member, look: Omit<RowLook, 'key'>) => Line,
  ): Line[] {
    const rows = (members ?? []).map((member, index, { length: count }) =>
      lineOf(member, { border: index ? 'top' : 'none', place: { rank: index + 1, count } }),
    );
    return title && rows.length > 0 ? [{ kind: 'title', key: keyOf(title), title }, ...rows] : rows;
  }

  return [
    ...section(titles.nearby, sections.nearbyStations, itemLine),
    ...section(titles.history, sections.searchHistory, historyLine),
    ...section(sections.topResultsLabel, sections.topResults, itemLine),
    ...section(sections.allResultsLabel, sections.data, itemLine),
  ];
}

/** A station may be in several sections, and a trip may have been searched for several days. */
function uniqueKeys() {
  const counts = new Map<string, number>();
  return (name: string) => {
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return count ? `${name} ${count}` : name;
  };
}
