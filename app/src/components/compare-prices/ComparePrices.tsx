import type { APITypes, SaleTypes } from '@zenta/core';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { ModifiableSearch } from '#app/components/search/ModifiableSearch';
import { useModifyOverlay } from '#app/components/search/useModifyOverlay';
import { Button } from '#app/design-system/buttons/Button';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box } from '#app/design-system/primitives';
import { useIntl, useToday } from '#app/intl';
import { PivotTable } from './PivotTable';
import type { DatePair } from './pivotRules';
import { type GetPivotPrices, usePivotTable } from './usePivotTable';

type Search = SaleTypes.JourneySearchParams;

type Props = {
  params?: Search;
  /** The first prices, or the trains of the chosen days. */
  isLoading: boolean;
  isPivotPricesLoading: boolean;
  calendarPivotPricesData?: APITypes.PivotPrice[];
  /** Which request for prices has failed. */
  failure?: 'firstLoad' | 'shift';
  /** Why it failed. */
  cause: APITypes.Cause;
  getCalendarPivotPrices: GetPivotPrices;
  onRetry(): void;
  /** The search was changed in the form. */
  onSearch(params: Search): void;
  /** A pair of days was chosen. */
  onSubmit(params: Search): void;
};

/** The prices of a round trip on the days around those searched. It never reads the store. */
export function ComparePrices({ params, isLoading, failure, ...props }: Props) {
  const { t } = useIntl();
  const overlay = useModifyOverlay();
  const table = usePivotTable(params, props.getCalendarPivotPrices);
  const chosen = chosenSearch(params, table.selected, useToday());

  return (
    <ModifiableSearch search={params} overlay={overlay} onSubmit={props.onSearch}>
      {isLoading ? (
        <CentredBallsLoader />
      ) : failure === 'firstLoad' ? (
        <NetworkProblem cause={props.cause} onRefresh={props.onRetry} />
      ) : (
        <>
          <ScrollView alwaysBounceVertical={false}>
            <PivotTable
              table={table}
              records={props.calendarPivotPricesData}
              isLoading={props.isPivotPricesLoading}
            />
          </ScrollView>
          <SafeAreaView edges={['bottom']}>
            <Box padding="xs">
              {failure ? (
                <BadgeText
                  badgeType="error"
                  scrollOnMount={false}
                  size="s"
                  marginBottom="xs"
                  label={t('comparePrices.shiftFailed')}
                />
              ) : null}
              <Button
                big
                block
                secondary
                label={t('journeySearch.submitButton')}
                disabled={!chosen}
                onPress={() => chosen && props.onSubmit(chosen)}
              />
            </Box>
          </SafeAreaView>
        </>
      )}
    </ModifiableSearch>
  );
}

function chosenSearch(
  search: Search | undefined,
  { outboundDate, inboundDate }: Partial<DatePair>,
  today: APITypes.Day,
) {
  if (!search || !outboundDate || !inboundDate || outboundDate < today) return undefined;

  const { isComparePrices: _, ...criteria } = search;
  return { ...criteria, outboundDate, inboundDate };
}
