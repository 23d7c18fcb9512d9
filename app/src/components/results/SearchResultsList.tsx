import type { APITypes, SaleTypes } from '@zenta/core';
import { useFailureText } from '#app/components/failures/useFailureText';
import { BallsLoader } from '#app/design-system/loaders/BallsLoader';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { DayStrip, type DayStripProps } from './DayStrip';
import { failedSearch } from './emptyResults';
import { NoJourneys } from './NoJourneys';
import { ResultsCardList, type ResultsCardListProps } from './ResultsCardList';
import { ResaleBanner, type ResBanner, TravelNotice } from './ResultsNotices';
import { CARDS_GAP } from './SlideInView';
import { centreOf } from './stripDays';
import { VireloCard } from './VireloCard';

export type JourneysProps = ResultsCardListProps & {
  vireloCmsData?: SaleTypes.VireloCmsData;
  resBanner?: ResBanner;
  globalTravelInfos?: readonly string[];
};

type Props = DayStripProps & JourneysProps & { hasFailed?: boolean; cause: APITypes.Cause };

/** Five days, and the journeys of the one in the middle. */
export function SearchResultsList(props: Props) {
  const { isLoading, hasFailed, cause, ...shown } = props;
  const { days, previousDisabled, nextDisabled, onPreviousPressed, onNextPressed, ...journeys } =
    shown;
  const { onDayPressed, onModify } = journeys;

  function content() {
    if (isLoading)
      return (
        <Waiting>
          <BallsLoader />
        </Waiting>
      );

    // The store still holds the journeys of the previous search, which are for another day.
    if (hasFailed)
      return (
        <FailedSearch
          cause={cause}
          date={centreOf(days).selected?.date}
          onDayPressed={onDayPressed}
          onModify={onModify}
        />
      );
    return <Journeys {...journeys} />;
  }

  return (
    <>
      <DayStrip
        days={days}
        previousDisabled={previousDisabled}
        nextDisabled={nextDisabled}
        isLoading={isLoading}
        onPreviousPressed={onPreviousPressed}
        onNextPressed={onNextPressed}
        onDayPressed={onDayPressed}
      />
      <Panel>{content()}</Panel>
    </>
  );
}

type FailedSearchProps = Pick<JourneysProps, 'onDayPressed' | 'onModify'> & {
  cause: APITypes.Cause;
  date?: APITypes.Day;
};

function FailedSearch({ cause, date, ...actions }: FailedSearchProps) {
  const { t } = useIntl();
  return <NoJourneys {...failedSearch(t, useFailureText(cause), date)} {...actions} />;
}

function Journeys({ vireloCmsData, resBanner, globalTravelInfos, ...list }: JourneysProps) {
  return (
    <>
      {vireloCmsData && list.services.length > 0 ? <VireloCard cmsData={vireloCmsData} /> : null}
      {resBanner ? <ResaleBanner {...resBanner} /> : null}
      {globalTravelInfos?.map(html => (
        <TravelNotice key={html} html={html} />
      ))}
      <ResultsCardList {...list} />
    </>
  );
}

const Panel = styled.View`
  flex-grow: 1;
  gap: ${CARDS_GAP}px;
  padding: ${activeTheme.spaces.xs}px ${activeTheme.spaces.xs}px ${activeTheme.spaces.m}px;
  background-color: ${activeTheme.colors.common.white};
`;

const Waiting = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  min-height: 160px;
`;
