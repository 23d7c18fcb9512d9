import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { farEndOf } from '../../../booking/afterSale/stationChange';
import { bodyOf } from '../../responses';
import { askPublicly } from '../../APIAuth/askPublicly';
import { RequestFailure } from '../../failure';
import { select } from '../../saga';
import { settle } from '../../settle';
import { reader } from '../booking/selectors/record';
import { forOpenBooking } from '../dropping';
import { fetchedStations, fetchStations } from './actions';

type Request = ReturnType<typeof fetchStations>;

export function* watchAfterSaleStations() {
  yield takeLatest(fetchStations.type, forOpenBooking(loadStations));
}

const loadStations = ({ payload }: Request) => settle(fetchedStations, servedStations(payload));

function* servedStations({ direction, segmentIndex }: Request['payload']) {
  const travel = yield* select(reader.travelSelector(direction));
  const train = travel?.segments[segmentIndex];
  if (!travel || !train)
    throw new RequestFailure('Booking must be retrieved before calling getStationsByTrainDate ');

  const response = yield* askPublicly((token, language) =>
    getApi().getStationsByTrainDate(token, language, train.serviceName, train.serviceDate),
  );
  return { publicStations: bodyOf(response) ?? [], targetStation: farEndOf(travel, segmentIndex) };
}
