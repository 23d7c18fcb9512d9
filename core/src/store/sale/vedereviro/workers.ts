import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '#core/api';
import type {
  ApiResponse,
  JourneysQuery,
  VedereviroAssignment,
  WantedSeats,
} from '#core/api/types';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { FailedResponse, responseIn, unlessExplained } from '#core/store/responses';
import { sagaWithCallback, select, unless } from '#core/store/saga';
import { settle } from '#core/store/settle';
import {
  destinationStationsSelector,
  originStationsSelector,
} from '#core/store/stations/selectors';
import { resetSale } from '../actions';
import { saleGateway } from '../booking/gateway';
import { askAsBuyer } from '../ensureSaleToken';
import {
  assignDirectSellers,
  assignedDirectSellers,
  assignedSellers,
  assignSellers,
  declinedMatching,
  declineMatching,
  fetchedJourney,
  fetchJourney,
  preOrder,
  preOrdered,
  resetVedereviro,
  type VedereviroMatch,
  type VedereviroPreOrder,
} from './state';

export function* watchSaleVedereviro() {
  yield takeLeading(preOrder.type, signUp);
  yield takeLatestChange(saleGateway, assignSellers.type, sagaWithCallback(takeUpMatch));
  yield takeLatestChange(saleGateway, declineMatching.type, sagaWithCallback(decline));
  yield takeLatestChange(
    saleGateway,
    assignDirectSellers.type,
    sagaWithCallback(takeUpDirectOffer),
  );
  yield takeLatest(fetchJourney.type, sagaWithCallback(loadOfferedTrain));
}

/** Ends with its form: a response that comes later would show in the form of another train. */
const signUp = (action: ReturnType<typeof preOrder>) =>
  unless([resetVedereviro], sagaWithCallback(joinWaitingList)(action));

const joinWaitingList = ({ payload }: ReturnType<typeof preOrder>) =>
  unlessExplained(
    settle(
      (rank, failure?) => preOrdered(rank, typeof failure === 'string' ? {} : failure),
      askForRank(payload),
      { detailOf: textForForm },
    ),
  );

function* askForRank(wish: VedereviroPreOrder) {
  const { arrivalStation, departureStation, email, passengers, serviceName } = wish;
  const body = { arrivalStation, departureStation, email, passengers, serviceName };
  const response = yield* askAsBuyer((token, language) =>
    getApi().saleVedereviroPreOrder(token, body, language),
  );
  if (!response.ok) throw new FailedResponse(response);
  return response.data;
}

/** Nothing else is shown: a bare text may be the HTML of a proxy. */
function textForForm(failure: unknown) {
  const response = responseIn(failure);
  return response && { message: refusalOf(response)?.messageFront };
}

function* takeUpMatch({ payload }: ReturnType<typeof assignSellers>) {
  const assignment = yield* settle(
    (data, failure?) =>
      data
        ? assignedSellers(data, payload.token, payload.matchingId)
        : assignedSellers(undefined, undefined, undefined, failure),
    askForMatch(payload),
  );
  yield* searchOfferedTrain(assignment);
  return assignment;
}

function* askForMatch({ matchingId, token }: VedereviroMatch) {
  const response = yield* askAsBuyer((bearer, language) =>
    getApi().vedereviroAssignSellers(bearer, { token, matchingId }, language),
  );
  if (response.ok && response.data) {
    // The return journey and the babies of an earlier search must not get into this sale. Until the
    // offer is accepted, an open purchase goes on.
    yield put(resetSale());
    return response.data;
  }

  const problem = typeof response.data === 'string' ? failureOf(response) : 'unknown';
  throw new FailedResponse(response, refusalTextOf(response) ?? problem);
}

function* takeUpDirectOffer({ payload }: ReturnType<typeof assignDirectSellers>) {
  const assignment = yield* settle(assignedDirectSellers, askForDirectOffer(payload));
  yield* searchOfferedTrain(assignment);
  return assignment;
}

function* askForDirectOffer(seats: WantedSeats) {
  const response = yield* askAsBuyer((token, language) =>
    getApi().vedereviroAssignDirectSellers(token, language, seats),
  );
  if (response.ok && response.data) return response.data;
  throw new FailedResponse(response, refusalTextOf(response) ?? failureOf(response));
}

function refusalTextOf(response: ApiResponse<unknown>) {
  const { messageFront, message } = refusalOf(response) ?? {};
  return seatsGoneOf(response) ?? (messageFront || message || undefined);
}

function* searchOfferedTrain({ journeySearchInput: input }: VedereviroAssignment) {
  if (!input) return;

  const origins = yield* select(originStationsSelector);
  const origin = origins.find(({ UICStationCode }) => UICStationCode === input.origin);
  const destinations = yield* select(destinationStationsSelector(origin));
  const destination = destinations.find(
    ({ UICStationCode }) => UICStationCode === input.destination,
  );

  if (origin && destination) yield put(fetchJourney({ params: { ...input, origin, destination } }));
}

function* loadOfferedTrain({ payload }: ReturnType<typeof fetchJourney>) {
  yield* settle(fetchedJourney, findTrains(payload));
}

function* findTrains(query: JourneysQuery) {
  const response = yield* askAsBuyer((token, language) =>
    getApi().saleJourneySearch(token, query, language),
  );
  if (!response.ok) throw new FailedResponse(response);
  return response.data?.outbound ?? [];
}

const decline = ({ payload }: ReturnType<typeof declineMatching>) =>
  settle(
    (_, failure?) => (failure ? declinedMatching(undefined, failure) : declinedMatching(true)),
    sendDecline(payload),
  );

function* sendDecline(declined: ReturnType<typeof declineMatching>['payload']) {
  const { matchingId, token, bookingNumber } = declined;
  // Booked seats cannot be declined.
  if (bookingNumber) yield* askAsBuyer(bearer => getApi().saleCancelBooking(bearer, bookingNumber));

  const response = yield* askAsBuyer((bearer, language) =>
    getApi().saleVedereviroDeclineMatching(bearer, { matchingId, token }, language),
  );
  // The back end holds the seats for a few minutes only, and then forgets the match.
  if (response.status === 404) throw new FailedResponse(response, SEATS_GONE);
  if (!response.ok || response.status !== 200) throw new FailedResponse(response);
  return response.data;
}

const SEATS_GONE = 'VEDEREVIRO_TICKET_NO_LONGER_AVAILABLE';

const CODE_PREFIX = '164';

/** The failure text for a response which says that the resold seats are no longer the buyer's. */
export const seatsGoneOf = (response: ApiResponse<unknown>) =>
  String(refusalOf(response)?.code).startsWith(CODE_PREFIX) ? SEATS_GONE : undefined;
