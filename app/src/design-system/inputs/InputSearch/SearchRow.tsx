import { Assets } from '@zenta/core';
import { memo } from 'react';
import { StyleSheet, Text as NativeText } from 'react-native';
import { Drawing } from '#app/design-system/Drawing';
import { type IconName, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { useIntl } from '#app/intl';
import type { HistoryEntry, SearchItem, SearchLine } from './searchLines';

type AnyLine = SearchLine<SearchItem, HistoryEntry>;
type Props<Line> = {
  line: Line;
  iconName?: IconName;
  isSelected: boolean;
  onChoose(line: Line): void;
};

export const ROW_HEIGHT = 58;
export const ROW_MARGIN = 16;

/** Looks like an `ItemList`, whose nested views make 600 rows too slow to scroll. */
function Row<Line extends AnyLine>({ iconName, isSelected, ...props }: Props<Line>) {
  const line: AnyLine = props.line;
  const { t } = useIntl();
  const { colors, font } = useTheme();
  if (line.kind === 'title') return <Title title={line.title} />;

  const item = line.kind === 'item' ? line : undefined;
  const day = line.kind === 'history' ? line.entry.formattedDate : '';
  const name = line.kind === 'item' ? line.item.name : line.entry.originDestinationName;
  const value = item?.distance
    ? t('journeySearch.stationLists.nearbyStations.distance', {
        station: name,
        distance: item.distance,
      })
    : name;
  const place = line.place ? t('common.accessibility.itemList', { ...line.place, label: '' }) : '';
  const icon = iconName && Assets.getIcon(iconName);
  const type = {
    color: colors.common.black,
    fontSize: font.size.m,
    fontFamily: fontFamiliesByWeight[isSelected ? 'medium' : 'normal'],
  };

  return (
    <Touchable
      role="button"
      aria-label={`${place}${value} ${day}`.trim()}
      style={[
        styles.row,
        item?.isMember && styles.member,
        BORDERS[line.border],
        { borderColor: colors.grey.lighter },
      ]}
      onPress={() => props.onChoose(props.line)}
    >
      {icon ? (
        <Drawing
          aria-hidden
          drawing={icon}
          width={16}
          height={16}
          color={isSelected ? colors.primary.dark : colors.grey.dark}
          style={ICON}
        />
      ) : null}
      <NativeText style={[styles.value, type]}>{value}</NativeText>
      {day ? <Day size="s">{day}</Day> : null}
    </Touchable>
  );
}

export const SearchRow = memo(Row) as typeof Row;

function Title({ title }: { title: string }) {
  return (
    <TitleBand>
      <Text role="heading" uppercase weight={500}>
        {title}
      </Text>
    </TitleBand>
  );
}

const BORDERS = { top: { borderTopWidth: 1 }, bottom: { borderBottomWidth: 1 }, none: undefined };
const ICON = { marginRight: 24 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW_HEIGHT,
    marginHorizontal: ROW_MARGIN,
  },
  member: { marginLeft: 44 },
  value: { flex: 1, marginTop: 2 },
});

const Day = styled(Text)`
  margin-left: ${activeTheme.spaces.xxs}px;
  color: ${activeTheme.colors.grey.darker};
`;

const TitleBand = styled.View`
  min-height: 39px;
  justify-content: center;
  padding: 12px ${activeTheme.spaces.xs}px;
  background-color: ${activeTheme.colors.grey.background};
`;
