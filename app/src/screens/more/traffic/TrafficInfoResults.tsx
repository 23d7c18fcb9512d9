import { Store, type TrafficInfoTypes } from '@zenta/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCause } from '#app/components/failures/useCause';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { Box, Row } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { Link, ScrollableContainer, TrafficInfoNoResult } from '#app/DesignSystem';
import { useEffectOnChange, useModalNavigation, useUntilInFront } from '#app/Hooks';
import { useIntl, useToday } from '#app/intl';
import type { SalesScreenProps } from '#app/routes';
import { TrafficInfoSearchSummary } from './TrafficInfoSearchSummary';
import { TrafficInfoServiceItem } from './TrafficInfoServiceItem';
import { onNextDay } from './trafficSearch';

const { actions, selectors } = Store.TrafficInfo;

export function TrafficInfoResults({ navigation }: SalesScreenProps<'TrafficInfoResults'>) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const status = useSelector(selectors.getTrafficInfoStatusSelector);
  const request = useSelector(selectors.getTrafficInfoParamsSelector);
  const trains = useSelector(selectors.getTrafficInfoSelector);
  const isToday = request?.date === useToday();
  useAnswerOfToday(request);
  const goBack = () => navigation.goBack();

  const cause = useCause(selectors.getTrafficInfoErrorSelector);
  const hasFailed = status === 'error' || !request;
  const showError = useEffectEvent(() => modals.navigate('ErrorModal', { cause, onClose: goBack }));
  useEffect(() => {
    if (hasFailed) void untilInFront().then(() => showError());
  }, [hasFailed, untilInFront]);

  if (!request) return null;
  // The store still holds the trains of the search before.
  if (hasFailed) return <TrafficInfoSearchSummary request={request} onPress={goBack} />;
  if (status === 'loading') return <CentredBallsLoader />;

  const showNextDay = () => dispatch(actions.fetchTrafficInfoAction(onNextDay(request)));
  return (
    <TrafficInfoResultsList
      {...{ request, trains, goBack }}
      onNextDay={isToday ? showNextDay : undefined}
    />
  );
}

/** Yesterday nobody knew how today's trains would run, so a search for tomorrow is sent again. */
function useAnswerOfToday(request?: TrafficInfoTypes.TrafficInfoParams) {
  const dispatch = useDispatch();
  const today = useToday();
  const [askedOn, setAskedOn] = useState(today);
  const isDue = askedOn !== today && request?.date === today;

  useEffectOnChange(isDue, () => {
    if (!isDue) return;
    setAskedOn(today);
    dispatch(actions.fetchTrafficInfoAction(request));
  });
}

type ListProps = {
  request: TrafficInfoTypes.TrafficInfoParams;
  trains: TrafficInfoTypes.TrafficInfoService[];
  goBack(): void;
  onNextDay?(): void;
};

function TrafficInfoResultsList({ request, trains, goBack, onNextDay }: ListProps) {
  const { t } = useIntl();

  return (
    <ScrollableContainer>
      <TrafficInfoSearchSummary request={request} onPress={goBack} />
      {trains.length === 0 ? (
        <TrafficInfoNoResult goBack={goBack} />
      ) : (
        <Cards padding="xs">
          {trains.map((train, index) => (
            <TrafficInfoServiceItem key={`${train.serviceName}-${index}`} train={train} />
          ))}
          {onNextDay ? (
            <Row centeredContent paddingVertical="xxs">
              <Link rightIconName="arrowRight16" iconSize={12} onPress={onNextDay}>
                {t('trafficInfo.nextDayLink')}
              </Link>
            </Row>
          ) : null}
        </Cards>
      )}
    </ScrollableContainer>
  );
}

const Cards = styled(Box)`
  row-gap: ${activeTheme.spaces.xs}px;
`;
