import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '../../../api';
import type { ApiResponse, JourneysQuery, VedereviroAssignment } from '../../../api/types';
import { RequestFailure } from '../../failure';
import { sagaWithCallback, select } from '../../saga';
import { settle } from '../../settle';
import { takeLatestChange } from '../../common/changes/takeLatestChange';
import { destinationStationsSelector, originStationsSelector } from '../../stations/selectors';
import { saleDesk } from '../booking/desk';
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
} from './actions';

/** How the codes of the back end begin when the resold seats are gone. */
const SEATS_GONE = '164';

export function* watchSaleVedereviro() {
  yield takeLeading(preOrder.type, sagaWithCallback(joinWaitingList));
  yield takeLatestChange(saleDesk, assignSellers.type, sagaWithCallback(takeUpMatch));
  yield takeLatestChange(saleDesk, declineMatching.type, sagaWithCallback(decline));
  yield takeLatestChange(saleDesk, assignDirectSellers.type, sagaWithCallback(takeUpDirectOffer));
  yield takeLatest(fetchJourney.type, sagaWithCallback(loadOfferedTrain));
}

/** A refusal that the form can show is no failure to the caller, who then gets no rank. */
function* joinWaitingList({ payload }: ReturnType<typeof preOrder>) {
  const { arrivalStation, departureStation, email, passengers, serviceName } = payload;
  const body = { arrivalStation, departureStation, email, passengers, serviceName };
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleVedereviroPreOrder(token, body, language),
  );
  if (answer.ok) {
    yield put(preOrdered(answer.data));
    return answer.data;
  }

  const messageFront = refusalOf(answer)?.messageFront;
  const message = typeof answer.data === 'string' ? answer.data : messageFront;
  yield put(preOrdered(undefined, { message }));
  if (!messageFront) throw new RequestFailure(failureOf(answer));
  return undefined;
}

function* takeUpMatch({ payload: { matchingId, token } }: ReturnType<typeof assignSellers>) {
  const answer = yield* askAsBuyer((bearer, language) =>
    getApi().vedereviroAssignSellers(bearer, { token, matchingId }, language),
  );
  if (!answer.ok || !answer.data) {
    const failure =
      refusalTextOf(answer) ?? (typeof answer.data === 'string' ? failureOf(answer) : 'unknown');
    yield put(assignedSellers(undefined, undefined, undefined, failure));
    throw new RequestFailure(failure);
  }

  yield put(assignedSellers(answer.data, token, matchingId));
  yield* searchOfferedTrain(answer.data);
  return answer.data;
}

function* takeUpDirectOffer({ payload }: ReturnType<typeof assignDirectSellers>) {
  const answer = yield* askAsBuyer((token, language) =>
    getApi().vedereviroAssignDirectSellers(token, language, payload),
  );
  if (!answer.ok || !answer.data) {
    const failure = refusalTextOf(answer) ?? failureOf(answer);
    yield put(assignedDirectSellers(undefined, failure));
    throw new RequestFailure(failure);
  }

  yield put(assignedDirectSellers(answer.data));
  yield* searchOfferedTrain(answer.data);
  return answer.data;
}

function refusalTextOf(answer: ApiResponse<unknown>) {
  const { code, messageFront, message } = refusalOf(answer) ?? {};
  if (String(code).startsWith(SEATS_GONE)) return 'VEDEREVIRO_TICKET_NO_LONGER_AVAILABLE';
  return messageFront || message || undefined;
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
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleJourneySearch(token, query, language),
  );
  if (!answer.ok) throw new RequestFailure(failureOf(answer));
  return answer.data?.outbound ?? [];
}

function* decline({ payload: { matchingId, token } }: ReturnType<typeof declineMatching>) {
  const answer = yield* askAsBuyer((bearer, language) =>
    getApi().saleVedereviroDeclineMatching(bearer, { matchingId, token }, language),
  );
  if (!answer.ok || answer.status !== 200) {
    const failure = failureOf(answer);
    yield put(declinedMatching(undefined, failure));
    throw new RequestFailure(failure);
  }

  yield put(declinedMatching(true));
  return answer.data;
}
