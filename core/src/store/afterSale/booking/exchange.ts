import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Direction } from '#core/api/records';
import type { ExchangeSearchParams } from '#core/booking/afterSale/exchangeSearch';
import { RequestFailure, retold } from '#core/store/failure';
import { select, take } from '#core/store/saga';
import { whileLoggedIn } from '#core/store/user/auth/crmToken';
import { journeySearchServicesByDirectionSelector } from '../journeySearch/state';
import { getBookingJourneysSaga } from '../journeySearch/workers';
import { isOutboundAndInboundExchangeTunnelSelector } from '../navigation/state';
import { fetchedOptions } from '../options/state';
import { updateOptionsOnFetchedBooking } from '../options/workers';
import { askForChange, changeBooking, heldBooking, notRetrievedFor } from './change';
import { toRebookRequest, type Rebooking } from './rebookRequest';
import { bookingSegmentByDirectionAndIndexSelector, reader } from './selectors/record';
import {
  fetchedBooking,
  rebookBooking,
  rebookedBooking,
  type checkIsFullBookingByDirection,
  type updateBookingStations,
} from './state';

const TRAIN_NOT_FOUND = 'initialService must be retrieved before dispatching rebookBooking action';

export function* rebook({ payload }: ReturnType<typeof rebookBooking>) {
  const booking = yield* changeBooking(rebookedBooking, rebooked(payload), [
    payload.direction,
    'extras',
    'amounts',
  ]);
  if (!booking.isOpenday) return;

  // Its exchange has no step for options, which would load those of the new train.
  yield* whileLoggedIn(updateOptionsOnFetchedBooking(fetchedBooking(booking)));
  yield* take(fetchedOptions);
}

function* rebooked(choice: Rebooking) {
  const booking = yield* heldBooking(notRetrievedFor('rebookBooking'));
  const travel = booking[choice.direction];
  if (!travel) throw new RequestFailure(notRetrievedFor('rebookBooking'));

  const body = toRebookRequest(choice, {
    travel,
    passengers: booking.passengers,
    areBothExchanged: yield* select(isOutboundAndInboundExchangeTunnelSelector),
  });
  return yield* askForChange((token, language) =>
    getApi().afterSaleRebookBooking(token, booking.bookingNumber, body, language),
  );
}

function* searchTrains(direction: Direction, extraParams?: Partial<ExchangeSearchParams>) {
  yield* getBookingJourneysSaga({ payload: { direction, extraParams } });
  return yield* select(journeySearchServicesByDirectionSelector(direction));
}

/** Books the same train again, between the given stations. */
export function* changeStations({ payload }: ReturnType<typeof updateBookingStations>) {
  const {
    direction,
    segmentIndex,
    stations: { origin, destination },
  } = payload;
  const services = yield* searchTrains(direction, { origin, destination });

  const train = yield* select(bookingSegmentByDirectionAndIndexSelector(direction, segmentIndex));
  const trainId = train?.serviceIdentifier;
  const service = trainId && services.find(({ id }) => id.includes(trainId));
  if (!service) throw new RequestFailure(TRAIN_NOT_FOUND);
  if (service.full) throw new RequestFailure('initialService is full');

  yield put(
    rebookBooking({
      direction,
      forceRebook: true,
      service,
      partialRebookSegmentServiceIdentifier: trainId,
    }),
  );
  const { error, payload: outcome } = yield* whileLoggedIn(take(rebookedBooking));
  if (error) throw retold(typeof outcome === 'string' ? outcome : outcome.message);
}

export function* checkIsFull({ payload }: ReturnType<typeof checkIsFullBookingByDirection>) {
  const { direction, journeySearchExtraParams } = payload;
  const services = yield* searchTrains(direction, journeySearchExtraParams);

  const travel = yield* select(reader.travelSelector(direction));
  const booked = travel?.segments.map(({ serviceIdentifier }) => serviceIdentifier).join('|');
  const service = services.find(
    ({ segments }) => segments.map(({ id }) => id).join('|') === booked,
  );
  if (!service) throw new RequestFailure(TRAIN_NOT_FOUND);
  return { full: service.full };
}
