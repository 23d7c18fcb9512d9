import type { APITypes } from '@zenta/core';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { Box, Row, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { PivotDateColItem } from './PivotDateColItem';
import { PivotDateRowItem } from './PivotDateRowItem';
import { PivotPriceItem } from './PivotPriceItem';
import { recordsOfAllPairs } from './pivotRules';
import {
  addDayAndFormat,
  calculateTextIntervalDates,
  generateTableHeadingDates,
  generateTableLinesData,
  subtractDayAndFormat,
} from './pivotUtils';
import type { PivotTableState } from './usePivotTable';

type Props = { table: PivotTableState; records?: APITypes.PivotPrice[]; isLoading: boolean };

/** A row for each outbound day, a column for each day of the return. */
export function PivotTable({ table, records, isLoading }: Props) {
  const { search, windows, selected, shift, select } = table;
  const { t, currentLocale = '' } = useIntl();
  const { grey } = useTheme().colors;
  if (!records || !search?.outboundDate || !search.inboundDate) return null;

  const { outboundBeginDate, outboundEndDate, inboundBeginDate, inboundEndDate } = windows;
  const prices = recordsOfAllPairs(windows, records);
  const headings = generateTableHeadingDates(inboundBeginDate, inboundEndDate, currentLocale);
  const rows = generateTableLinesData(outboundBeginDate, outboundEndDate, prices, currentLocale);

  const dayProps = (direction: APITypes.Direction) => ({
    label: capitalizeFirstLetter(t(`common.direction.${direction}`)),
    rangeDates: windows,
    onAddDay: () => shift(direction, addDayAndFormat),
    onSubtractDay: () => shift(direction, subtractDayAndFormat),
  });

  return (
    <>
      <Box padding="xs">
        <Text centered role="heading" weight="bold" size="m">
          {calculateTextIntervalDates(search.outboundDate, search.inboundDate, currentLocale)}
        </Text>
      </Box>

      <Row centeredContent>
        {headings.map(item => (
          <PivotDateRowItem
            key={item.id}
            {...dayProps('inbound')}
            item={item}
            selectedPivotInboundDate={selected.inboundDate}
          />
        ))}
      </Row>
      {/* Keyed by position, so that an arrow keeps the focus while the days move. */}
      {rows.map((cells, position) => (
        <Row key={position} centeredContent>
          {cells.map(item =>
            item.date ? (
              <PivotDateColItem
                key={item.id}
                {...dayProps('outbound')}
                item={item}
                selectedPivotOutboundDate={selected.outboundDate}
              />
            ) : (
              <PivotPriceItem
                key={item.id}
                item={item}
                selectedPivotOutboundDate={selected.outboundDate}
                selectedPivotInboundDate={selected.inboundDate}
                isLoading={isLoading}
                onPress={select}
              />
            ),
          )}
        </Row>
      ))}

      <Box padding="xs">
        <Text centered size="s" color={grey.darker}>
          {t('comparePrices.explanatorySentence')}
        </Text>
      </Box>
    </>
  );
}
