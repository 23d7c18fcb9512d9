import { isOperationalError } from '#core/api/operationalError';
import type { Family, Passenger } from '#core/api/records';
import { journeyOptionsOf, withTotal } from '#core/booking/bookedOptions';
import { holdsMilitaryCard, largeFamilyCardOf } from '#core/booking/discountCards';
import { getStatusSeparatedTranslationKey } from '#core/booking/seats';
import { isZentaPlus, leadingSegmentsOf } from '#core/booking/trains';
import { PRODUCT_FAMILY_ID } from '#core/constants/general';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { userVouchersSelector } from '#core/store/user/vouchers';
import { sha256Hex } from '#core/utils/digests';
import type { BookingReader } from './reader';

/** The sale and the after-sale name these alike, so that one hook can read either. */
export const bookingSelectorsOf = <Failure>(reader: BookingReader<Failure>) => ({
  ...recordSelectorsOf(reader),
  ...peopleSelectorsOf(reader),
  ...journeySelectorsOf(reader),
  ...voucherSelectorsOf(reader),
});

const recordSelectorsOf = <Failure>({
  slice,
  bookingSelector,
  bookingField,
}: BookingReader<Failure>) => ({
  bookingSelector,
  bookingStatusSelector: (state: RootState) => slice(state).status,
  bookingErrorSelector: (state: RootState) => slice(state).error,
  bookingNumberSelector: bookingField('bookingNumber'),
  sha256EncryptedBookingNumberSelector: createSelector(bookingField('bookingNumber'), number =>
    number ? sha256Hex(number) : undefined,
  ),
  /** Set only while something is provisional. */
  bookingExpiryTimestampSelector: bookingField('expiryTimestamp'),
  isTicketAvailableSelector: bookingField('isTicketAvailable'),
  ticketAvailableFromSelector: bookingField('ticketAvailableFrom'),
  bookingHasOutboundSelector: (state: RootState) => !!bookingSelector(state)?.outbound,
  bookingHasInboundSelector: (state: RootState) => !!bookingSelector(state)?.inbound,
  bookingPaymentRequiredSelector: (state: RootState) =>
    (bookingSelector(state)?.totalPriceToBePaid ?? 0) > 0,
});

export const somePassenger = (
  { bookingSelector }: BookingReader,
  fits: (passenger: Passenger) => boolean,
) => createSelector(bookingSelector, booking => !!booking?.passengers.some(fits));

function peopleSelectorsOf(reader: BookingReader) {
  const { bookingField, bookingSelector } = reader;
  const birthdateSelector = (state: RootState) => bookingSelector(state)?.customer?.birthDate;

  return {
    bookingCustomerSelector: bookingField('customer'),
    customerBirthdateSelector: birthdateSelector,
    customerBirthYearSelector: (state: RootState) => birthdateSelector(state)?.slice(0, 4) || null,
    bookingPassengersSelector: bookingField('passengers'),
    travellersCountSelector: (state: RootState) => bookingSelector(state)?.passengers.length,
    animalsCountSelector: bookingField('nbAnimal'),
    bookingBabyCountSelector: bookingField('nbBabies'),
    hasMilitaryPassengerSelector: somePassenger(reader, holdsMilitaryCard),
    hasLargeFamilyDiscountCardSelector: somePassenger(
      reader,
      passenger => !!largeFamilyCardOf(passenger),
    ),
  };
}

function journeySelectorsOf(reader: BookingReader) {
  const { bookingSelector, forBothDirections, forDirection, forSegment } = reader;
  const familiesSelector = reader.bookingAllProductFamilyIds;
  const isWhollyOf = (family: Family) =>
    createSelector(familiesSelector, families => families.every(id => id === family));

  return {
    bookingOptionsSelector: createSelector(forBothDirections(journeyOptionsOf), withTotal),
    firstSegmentBoardingInfoSelector: forBothDirections(
      travel => travel?.segments[0]?.boardingInfo ?? '',
    ),
    hasDelayedSegmentLegalInfoSelector: forBothDirections(travel => !!travel?.prr),
    statusSeparatedSelector: forBothDirections(travel =>
      getStatusSeparatedTranslationKey(travel?.segments),
    ),
    bookingHasZentaPlusPackageSelector: forBothDirections(travel =>
      leadingSegmentsOf(travel).some(isZentaPlus),
    ),
    bookingServiceProductFamilyIdSelector: forSegment(segment => segment?.productFamilyId),
    bookingHasHighSpeedTrainSelector: forDirection(
      travel =>
        !!travel?.segments.some(({ serviceType }) => serviceType?.modality === 'HIGHSPEED_RAIL'),
    ),
    bookingIsFullClassicTrain: isWhollyOf(PRODUCT_FAMILY_ID.KELM),
    bookingIsFullBasic: isWhollyOf(PRODUCT_FAMILY_ID.NEXT),
    bookingIsFullPlus: isWhollyOf(PRODUCT_FAMILY_ID.PLUS),
    bookingHasBenchSelector: createSelector(familiesSelector, families =>
      families.includes(PRODUCT_FAMILY_ID.BENCH),
    ),
    bookingHasMultiSegmentsSelector: createSelector(
      bookingSelector,
      familiesSelector,
      (booking, { length: trains }) => trains > (booking?.inbound ? 2 : 1),
    ),
  };
}

function voucherSelectorsOf({ slice, bookingSelector }: BookingReader) {
  const vouchersSelector = createSelector(bookingSelector, booking => booking?.vouchers ?? []);
  const codesSelector = createSelector(vouchersSelector, vouchers =>
    vouchers.map(({ code }) => code),
  );

  return {
    bookingVouchersSelector: vouchersSelector,
    bookingVouchersCodesSelector: codesSelector,
    bookingVouchersErrorSelector(state: RootState) {
      const { error } = slice(state);
      return isOperationalError(error) ? error.messageUser : undefined;
    },
    unusedUserVouchersSelector: createSelector(
      userVouchersSelector,
      codesSelector,
      (vouchers, used) =>
        vouchers.filter(({ status, code }) => status === 'Available' && !used.includes(code)),
    ),
  };
}
