import { memo } from 'react';
import { View } from 'react-native';
import { useIntl } from '../../../intl';
import { ItemList } from '../../lists/ItemList';
import type { IconName } from '../../primitives/Icon';
import { Text } from '../../primitives/Text';
import styled, { activeTheme } from '../../styling';
import type { HistoryEntry, SearchItem, SearchLine } from './searchLines';

type Props<Line> = {
  line: Line;
  iconName?: IconName;
  isSelected: boolean;
  onChoose(line: Line): void;
};

function Row<Line extends SearchLine<SearchItem, HistoryEntry>>(props: Props<Line>) {
  const line: SearchLine<SearchItem, HistoryEntry> = props.line;
  const { t } = useIntl();
  if (line.kind === 'title') return <Title title={line.title} />;

  const isHistory = line.kind === 'history';
  const name = isHistory ? line.entry.originDestinationName : line.item.name;
  const distance = isHistory ? undefined : line.distance;

  return (
    <View style={!isHistory && line.isMember ? rowStyles.member : rowStyles.margins}>
      <ItemList
        noPadding
        noVerticalDivider
        style={rowStyles.height}
        border={line.border}
        iconName={props.iconName}
        selected={props.isSelected}
        value={
          distance
            ? t('journeySearch.stationLists.nearbyStations.distance', { station: name, distance })
            : name
        }
        itemListAccessibleLabel={
          line.place ? t('common.accessibility.itemList', { ...line.place, label: '' }) : undefined
        }
        rightElement={isHistory ? <Day size="s">{line.entry.formattedDate}</Day> : undefined}
        onPress={() => props.onChoose(props.line)}
      />
    </View>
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

export const rowStyles = {
  margins: { marginHorizontal: 16 },
  member: { marginLeft: 44, marginRight: 16 },
  height: { minHeight: 58 },
};

const Day = styled(Text)`
  align-self: center;
  margin-left: ${activeTheme.spaces.xxs}px;
  color: ${activeTheme.colors.grey.darker};
`;

const TitleBand = styled.View`
  min-height: 39px;
  justify-content: center;
  padding: 12px ${activeTheme.spaces.xs}px;
  background-color: ${activeTheme.colors.grey.background};
`;
