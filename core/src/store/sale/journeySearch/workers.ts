import { put, takeLatest } from 'redux-saga/effects';
import { failureOf, getApi } from '../../../api';
import type { Query } from '../../../api/address';
import type { BookingRecord, Direction, Token } from '../../../api/records';
import { getDateBoundsAround } from '../../../utils/date';
import { messageOf, RequestFailure } from '../../failure';
import { ensureLocale } from '../../locale/ensureLocale';
import { call, guarded, reportIfBug, sagaWithCallback, select } from '../../saga';
import { settle } from '../../settle';
import { askForBlocks } from '../blockCms/askForBlocks';
import { bookingSelector } from '../booking/selectors/record';
import { ensureSaleToken } from '../ensureSaleToken';
import { fetchedJourneys, fetchedVireloMessage, fetchJourneys, type BestPrices } from './actions';
import { amplitudeOf, dateOf, type JourneySearchParams } from './params';

export function* watchSaleJourneySearch() {
  yield takeLatest(fetchJourneys.type, guarded(loadVireloMessages));
  yield takeLatest(fetchJourneys.type, sagaWithCallback(searchJourneys));
}

function* searchJourneys({ payload: params }: ReturnType<typeof fetchJourneys>) {
  yield* settle((...outcome) => fetchedJourneys(params, ...outcome), findJourneys(params));
}

function* findJourneys(params: JourneySearchParams) {
  const token = yield* ensureSaleToken();
  const language = yield* ensureLocale();
  const body = searchBodyOf(params, yield* select(bookingSelector));

  const answer = yield* call(getApi().saleJourneySearch, token, body, language);
  if (!answer.ok) throw new RequestFailure(failureOf(answer));

  return { services: answer.data ?? {}, bestPrices: yield* loadBestPrices(params, token) };
}

/** The trains that are booked already bound those of the other direction. */
const searchBodyOf = (params: JourneySearchParams, booking?: BookingRecord) => ({
  ...params,
  bestPricesDaysAmplitude: undefined,
  target: undefined,
  isComparePrices: undefined,
  outboundArrivalTimestamp: booking?.outbound.arrivalStation.arrivalTimestamp,
  inboundDepartureTimestamp: booking?.inbound?.departureStation.departureTimestamp,
});

/** Never fails: the trains are worth showing without the prices of the days around. */
function* loadBestPrices(
  params: JourneySearchParams,
  token: Token,
): Generator<unknown, BestPrices> {
  try {
    const outbound = yield* loadPricesAround(params, 'outbound', token);
    const inbound = yield* loadPricesAround(params, 'inbound', token);
    return { outbound, inbound };
  } catch (failure) {
    yield* reportIfBug(failure);
    console.warn('getJourneyBestPrices failed', messageOf(failure));
    return {};
  }
}

function* loadPricesAround(params: JourneySearchParams, direction: Direction, token: Token) {
  const day = dateOf(params, direction);
  if (!day) return undefined;

  const answer = yield* call(getApi().saleGetCalendarPrices, token, {
    passengers: params.passengers,
    origin: params.origin.UICStationCode,
    destination: params.destination.UICStationCode,
    nbAnimal: params.nbAnimal ?? 0,
    ...getDateBoundsAround(day, amplitudeOf(params)),
    direction,
  });
  return answer.ok ? answer.data : undefined;
}

function* loadVireloMessages({ payload: params }: ReturnType<typeof fetchJourneys>) {
  for (const direction of ['outbound', 'inbound'] as const) {
    const day = dateOf(params, direction);
    if (!day) continue;

    const codes = [params.origin.UICStationCode, params.destination.UICStationCode];
    const [origin, destination] = direction === 'outbound' ? codes : codes.reverse();
    const trip = { outboundTravelDate: day, origin, destination, daysOfStay: 1 };
    yield put(fetchedVireloMessage(yield* loadVireloMessage(trip), direction));
  }
}

function* loadVireloMessage(trip: Query) {
  const card = yield* loadBlock('RESULT_VIRELO', trip);
  if (!card?.content) return undefined;

  const text = yield* loadBlock('POP_VIRELO_TXT', trip);
  const picture = yield* loadBlock('POP_VIRELO_IMG', trip);
  return {
    message: card.content,
    modalImgUrl: picture?.content ?? '',
    modalContent: text?.content ?? '',
    modalTitle: text?.title ?? '',
  };
}

function* loadBlock(name: string, trip: Query) {
  const answer = yield* askForBlocks([name], trip);
  return answer.ok ? answer.data?.[0] : undefined;
}
