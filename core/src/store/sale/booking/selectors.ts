import type { Direction } from '#core/api/records';
import { OptionIds, type SelectedOption } from '#core/booking/bookedOptions';
import { getCartInfos } from '#core/booking/cart/cartInfos';
import { getCartRecap } from '#core/booking/cart/cartRecap';
import { getUpdatedCartInfos } from '#core/booking/cart/updatedCartInfos';
import { getContactInfoFromBooking } from '#core/booking/contactForm';
import { passengerTypesToCount } from '#core/booking/passengers';
import { isZentaSlow } from '#core/booking/trains';
import { bookingReaderOf } from '#core/store/common/booking/reader';
import { bookingSelectorsOf, somePassenger } from '#core/store/common/booking/selectors';
import { cardsTypesByCodeSelector } from '#core/store/referenceData/selectors';
import { customerSelector } from '#core/store/savedInputs';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsSelector } from '#core/store/stations/selectors';
import { userDataSelector } from '#core/store/user/account/selectors';
import { keylessHmacHex } from '#core/utils/digests';
import { hash } from '#core/utils/hash';
import { optionsSelector, segmentsSeatmapsAvailableSelector } from '../options/state';
import { servicePackagesSelector } from '../userSelection';
import { bookingSlice, INITIAL_STATE } from './state';

export const reader = bookingReaderOf(bookingSlice);
export const common = bookingSelectorsOf(reader);
export const { bookingSelector, bookingNumberSelector } = common;
const bookingPriceSelector = reader.bookingField('price');
const messageTicketConditionsSelector = reader.bookingField('messageTicketConditions');

const bookingStationsSelector = reader.forBothDirections(travel => ({
  departure: travel?.departureStation,
  arrival: travel?.arrivalStation,
}));

const bookingParamsSelector = createSelector(bookingSelector, booking => ({
  outboundDate: booking?.outbound.serviceDate ?? '',
  inboundDate: booking?.inbound?.serviceDate ?? '',
}));

export const bookingServiceHasZentaSlowSelector = createSelector(
  reader.leadingSegmentsSelector,
  segments => segments.some(isZentaSlow),
);

const bookingServiceSegmentIsZentaSlowSelector = reader.forSegment(isZentaSlow);

/** Built once for a direction, however many selections are tried on it. */
const bookedCartSelector = selectorFactory((direction: Direction) =>
  createSelector(
    bookingSelector,
    servicePackagesSelector(direction),
    stationsSelector,
    segmentsSeatmapsAvailableSelector(direction),
    (booking, packages, stations, seatmapsAvailable) =>
      booking &&
      getCartInfos({
        direction,
        booking,
        packages,
        stations,
        seatmapsAvailable,
        isExchangeTunnel: false,
      }),
  ),
);

const cartInfosSelector = selectorFactory(
  (direction: Direction, selection?: { options?: readonly SelectedOption[] }) => {
    const selectedOptions = selection?.options;
    if (!selectedOptions) return bookedCartSelector(direction);

    return createSelector(
      bookingSelector,
      bookedCartSelector(direction),
      optionsSelector(direction),
      (booking, cartInfos, availableOptions) =>
        booking &&
        cartInfos &&
        getUpdatedCartInfos({ booking, availableOptions, cartInfos, selectedOptions }),
    );
  },
);

const createRecapSelector = () =>
  createSelector(
    bookingSelector,
    bookedCartSelector('outbound'),
    bookedCartSelector('inbound'),
    getCartRecap,
  );

export const cartRecapSelector = createRecapSelector();
export const confirmationRecapSelector = createRecapSelector();

const requiredOptionsOf = reader.forSegment(segment => segment?.requiredOptions);

const saleBookingOutboundRequiredOptionsSelector = requiredOptionsOf('outbound', 0);
const saleBookingInboundRequiredOptionsSelector = requiredOptionsOf('inbound', 0);

const hasLuggageOn = (direction: Direction) =>
  createSelector(common.bookingOptionsSelector, options =>
    options[direction].some(
      ({ optionName, quantity }) => optionName === OptionIds.BAG && quantity > 0,
    ),
  );

const outboundHasLuggageSelector = hasLuggageOn('outbound');
const inboundHasLuggageSelector = hasLuggageOn('inbound');

const passengersCountSelector = createSelector(
  common.bookingPassengersSelector,
  passengerTypesToCount,
);

export const hasWheelchairPassenger = somePassenger(
  reader,
  ({ disabilityType }) => disabilityType === 'WH',
);

const contactFormSelector = createSelector(
  bookingSelector,
  cardsTypesByCodeSelector,
  customerSelector,
  userDataSelector,
  (booking, ...known) => booking && getContactInfoFromBooking(booking, ...known),
);

const bookingConfirmationInfos = createSelector(
  bookingNumberSelector,
  reader.contactEmailSelector,
  reader.shareMessageSelector,
  (bookingNumber, contactEmail, shareMessage) => ({ bookingNumber, contactEmail, shareMessage }),
);

const sha256ContactEmailOfConfirmedBookingSelector = createSelector(
  reader.contactEmailSelector,
  common.bookingExpiryTimestampSelector,
  (email, expiry) => (email && !expiry ? hash(email) : undefined),
);

const trackingCartIdSelector = createSelector(
  bookingNumberSelector,
  reader.bookingField('createTimestamp'),
  (number, createdAt = '') => (number ? `${number}|V|${keylessHmacHex(createdAt)}` : undefined),
);

/** What screens may read of the booking. */
export const bookingSelectors = {
  ...common,
  bookingExpiryStatusSelector: (state: RootState) => bookingSlice(state).expiryStatus,
  bookingIsResetSelector: (state: RootState) => bookingSlice(state) === INITIAL_STATE,
  bookingPriceSelector,
  messageTicketConditionsSelector,
  cartInfosSelector,
  cartRecapSelector,
  confirmationRecapSelector,
  bookingStationsSelector,
  bookingParamsSelector,
  bookingServiceHasZentaSlowSelector,
  bookingServiceSegmentIsZentaSlowSelector,
  saleBookingOutboundRequiredOptionsSelector,
  saleBookingInboundRequiredOptionsSelector,
  outboundHasLuggageSelector,
  inboundHasLuggageSelector,
  hasLuggageSelector: (state: RootState) =>
    outboundHasLuggageSelector(state) || inboundHasLuggageSelector(state),
  passengersCountSelector,
  hasWheelchairPassenger,
  contactFormSelector,
  bookingConfirmationInfos,
  sha256ContactEmailOfConfirmedBookingSelector,
  trackingCartIdSelector,
};
