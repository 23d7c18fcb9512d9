import { type APITypes, Constants, type SaleTypes } from '@zenta/core';
import { type ComponentType, useRef, useState } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { AfterSaleCancelLink } from '#app/components/after-sale/AfterSaleCancelLink';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { type CalendarView, CalendarViewToggle } from '#app/components/calendar/CalendarViewToggle';
import { passengerSummary } from '#app/components/journey/passengerSummary';
import { ModifiableSearch } from '#app/components/search/ModifiableSearch';
import { useModifyOverlay } from '#app/components/search/useModifyOverlay';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { dateOf, getMomentTzDate, getToday, useIntl } from '#app/intl';
import { exchangePriceLabel, type ExchangeTerms } from './exchangePrice';
import { ExtendedSearchBanner } from './ExtendedSearchBanner';
import type { PassengersCount } from './passengersCount';
import type { ResultsMonthProps } from './ResultsMonth';
import { type JourneysProps, SearchResultsList } from './SearchResultsList';
import { type SearchedTrip, widened, type WiderStations, withDay } from './searchedTrip';
import { stripOf } from './stripDays';

/** The list takes these as they are. */
type Journeys = Omit<
  JourneysProps,
  | 'containerScrollRef'
  | 'footerComponent'
  | 'globalTravelInfos'
  | 'onDayPressed'
  | 'onJourneyPressed'
  | 'onModify'
>;

type Props<Trip> = ExchangeTerms &
  Journeys & {
    direction: APITypes.Direction;
    /** The search as it was last asked. */
    params?: Trip;
    status?: 'loading' | 'success' | 'error';
    /** Why the search failed. */
    cause: APITypes.Cause;
    isAfterSales?: boolean;
    /** The day in Paris. */
    today: APITypes.Day;
    passengersCount: PassengersCount;
    bestPrices: SaleTypes.DayPrices;
    /** Where the arrows of the day strip lead. */
    nextDate?: APITypes.Day;
    previousDate?: APITypes.Day;
    globalTravelInfo?: readonly string[];
    extendedSearchStations?: WiderStations;
    isCalendarView?: boolean;
    /** Made by `resultsMonthOf`. */
    Month: ComponentType<ResultsMonthProps>;
    expiryTimestamp?: APITypes.Instant | null;
    onJourneyPress(service: APITypes.Service): void;
    onSearch(changed: Trip | SaleTypes.JourneySearchParams): void;
  };

/** The journeys of one direction, for a sale or an exchange. It never reads the store. */
export function SearchResults<Trip extends SearchedTrip>(props: Props<Trip>) {
  const { direction, params, status, isAfterSales, Month, onSearch } = props;
  const intl = useIntl();
  const { t } = intl;
  const { grey } = useTheme().colors;
  const scrollRef = useRef<NativeScrollView>(null);
  const [viewMode, setViewMode] = useViewMode(props.isCalendarView);
  const [month, selectMonth] = useState(() => dateOf(params?.[`${direction}Date`]) ?? getToday());
  const modify = useModifyOverlay();
  useWhiteNavigationBarColor();

  const isWayBack = direction === 'inbound' && !isAfterSales;
  const isReturnFixed =
    isAfterSales && direction === 'outbound' && !props.isOutboundAndInboundExchangeTunnel;
  const trip = { direction, params, isReturnFixed };
  const { searchedDay, withinLimit, ...strip } = stripOf(props.bestPrices, trip, props.today);

  function selectDay(asked?: APITypes.Day) {
    const day = withinLimit(asked);
    const isShown = day === searchedDay && status !== 'error';
    if (params && day && !isShown) onSearch(withDay(params, direction, day));
  }

  const wider = isWayBack ? undefined : props.extendedSearchStations;
  const banner = wider && (
    <ExtendedSearchBanner
      originName={wider.origin?.name}
      destinationName={wider.destination?.name}
      onPress={() => params && onSearch(widened(params, wider))}
    />
  );

  const showSearchedMonth = () => searchedDay && selectMonth(getMomentTzDate(searchedDay));
  useEffectOnChange(status === 'loading' && searchedDay, () => {
    if (status === 'loading') showSearchedMonth();
  });

  function changeView(mode: CalendarView) {
    if (mode === 'byMonth') showSearchedMonth();
    setViewMode(mode);
  }

  return (
    <ModifiableSearch
      overlay={modify}
      search={params}
      isWayBack={isWayBack}
      isAfterSales={isAfterSales}
      isReturnFixed={isReturnFixed}
      onSubmit={onSearch}
    >
      <Page>
        <ScrollView ref={scrollRef} backgroundBounceTopColor={grey.background}>
          <Box paddingTop="xs" paddingHorizontal="xs">
            <CalendarViewToggle active={viewMode} onChange={changeView} />
            {isAfterSales ? (
              <AfterSaleCountdown expiryTimestamp={props.expiryTimestamp} marginBottom="xs" />
            ) : null}
            <SectionHeader
              title={t('journeyResults.description')}
              subtitle={passengerSummary(intl, props.passengersCount, true)}
            />
            {isAfterSales ? (
              <BadgeText
                testID="feedback"
                size="s"
                marginBottom="xs"
                label={exchangePriceLabel(t, props, searchedDay)}
              />
            ) : null}
          </Box>

          <Month
            isShown={viewMode === 'byMonth'}
            date={month}
            direction={direction}
            outboundDate={dateOf(params?.outboundDate)}
            inboundDate={dateOf(params?.inboundDate)}
            footerComponent={banner}
            onSelectMonth={selectMonth}
            onSelectDate={date => {
              setViewMode('byWeeks');
              selectDay(date.format(Constants.DATE_PARSING_FORMAT));
            }}
          />
          {viewMode === 'byMonth' ? null : (
            <SearchResultsList
              {...props}
              {...strip}
              isLoading={status === 'loading'}
              hasFailed={status === 'error'}
              globalTravelInfos={props.globalTravelInfo}
              containerScrollRef={scrollRef}
              footerComponent={banner}
              onDayPressed={selectDay}
              onNextPressed={() => selectDay(props.nextDate)}
              onPreviousPressed={() => selectDay(props.previousDate)}
              onJourneyPressed={props.onJourneyPress}
              onModify={modify.open}
            />
          )}

          {isAfterSales ? (
            <Band paddingBottom="m">
              <AfterSaleCancelLink title={t('common.cancelChange')} />
            </Band>
          ) : null}
        </ScrollView>
      </Page>
    </ModifiableSearch>
  );
}

/** The traveller's choice, until `isCalendarView` changes. */
function useViewMode(isCalendarView = false) {
  const asked: CalendarView = isCalendarView ? 'byMonth' : 'byWeeks';
  const [view, setView] = useState({ asked, mode: asked });
  if (view.asked !== asked) setView({ asked, mode: asked });

  return [view.mode, (mode: CalendarView) => setView({ asked, mode })] as const;
}

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.grey.background};
`;

const Band = styled(Box)`
  background-color: ${activeTheme.colors.common.white};
`;
