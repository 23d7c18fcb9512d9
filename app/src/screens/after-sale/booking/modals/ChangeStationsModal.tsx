import { type APITypes, Store, Validators } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ChangeActions } from '#app/components/after-sale/ChangeActions';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { useCause } from '#app/components/failures/useCause';
import { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { Box, Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps, TrainParams } from '#app/routes';
import { type ChosenStations, NewStationFields } from './NewStationFields';
import { useStationChange } from './useStationChange';

const { actions, selectors } = Store.AfterSale;

export function ChangeStationsModal({ navigation, route }: ModalProps<'ChangeStationsModal'>) {
  const { direction, segmentIndex } = route.params;
  const { t } = useIntl();
  const dispatch = useDispatch();
  const status = useSelector(selectors.statusSelector);
  const cause = useCause(selectors.errorSelector);
  const journey = useSelector(selectors.bookingSelector)?.[direction];

  const showFull = () =>
    navigation.replace('FullServicesModal', { ...route.params, errorType: 'changeStationError' });

  // The choice waits for the train's stops: without them, no station would seem to be served.
  return (
    <Modal
      noClose
      title={t('common.modal.changeStations.title')[direction]}
      headIconNames={['go48']}
    >
      {status === 'success' && journey ? (
        <StationChoice train={route.params} journey={journey} onFull={showFull} />
      ) : status === 'loading' ? (
        <>
          <LargeLoader />
          <ChangeActions />
        </>
      ) : (
        <>
          <RequestFailed cause={cause} />
          <ChangeActions>
            <Button
              label={t('common.cta.refresh')}
              onPress={() => dispatch(actions.fetchStations(direction, segmentIndex))}
            />
          </ChangeActions>
        </>
      )}
    </Modal>
  );
}

type Props = { train: TrainParams; journey: APITypes.Travel; onFull(): void };

function StationChoice({ train, journey, onFull }: Props) {
  const { t } = useIntl();
  const booked = useSelector(
    selectors.selectedStationsSelector(train.direction, train.segmentIndex),
  );
  const { send, isSending, failure } = useStationChange(train, onFull);
  // A station that is still served is kept.
  const [stations, setStations] = useState<ChosenStations>({
    origin: booked.departureStation,
    destination: booked.arrivalStation,
  });
  const { origin, destination } = stations;

  return (
    <>
      <Text centered>
        {t('common.modal.changeStations.subtitle', {
          origin: journey.departureStation.name,
          destination: journey.arrivalStation.name,
          disruptedStation: booked.disruptedStation,
        })}
      </Text>
      <Box marginTop="s">
        <SegmentTimingList
          hideAccessPlan
          presentation="flat"
          segments={journey.segments}
          disruptedStation={booked.disruptedStation}
        />
      </Box>
      <NewStationFields booked={booked} stations={stations} onChange={setStations} />
      {failure ? <RequestFailed cause={failure} /> : null}
      <ChangeActions isSending={isSending}>
        <Button
          label={t('common.modal.changeStations.confirm')}
          disabled={!!Validators.afterSale.changeStations(stations)}
          loading={isSending}
          onPress={() => origin && destination && send({ origin, destination })}
        />
      </ChangeActions>
    </>
  );
}
