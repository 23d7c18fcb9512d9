import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { prepareOptionsForBookingUpdate } from '#core/booking/offeredOptions';
import {
  changesTotals,
  remainingChanges,
  remainingTotals,
  validateOptionQuantities,
} from '#core/booking/optionChanges';
import { upToDate } from '#core/store/common/changes/lostResponses';
import type { Tries } from '#core/store/common/changes/tries';
import { RequestFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import type { OptionsSubmission, submitOptions } from '../actions';
import { askForChange, changeBooking, heldBooking } from '../booking/change';
import { afterSaleGateway } from '../booking/gateway';
import { updatedBooking } from '../booking/state';
import { isExchangeTunnelSelector } from '../navigation/state';
import { optionsSelector, productsSelector } from './state';

const NO_JOURNEY = 'AfterSaleBooking must be created before dispatching submitOptions action';

/** The form stays open after a failure, so its next submission is a retry, even if edited. */
export const submit =
  (tries: Tries) =>
  ({ payload }: ReturnType<typeof submitOptions>) =>
    tries(payload.direction, before => changeBooking(updatedBooking, withOptions(payload, before)));

function* withOptions(submission: OptionsSubmission, before?: BookingRecord) {
  const { direction, options: values } = submission;
  const booking = yield* upToDate(afterSaleGateway, yield* heldBooking(NO_JOURNEY));
  const journey = booking[direction];
  if (!journey) throw new RequestFailure(NO_JOURNEY);

  const isUpgraded =
    !!journey.upgradeProvisionalTotalPrice && !before?.[direction]?.upgradeProvisionalTotalPrice;
  const upgradeOptionSelected = submission.upgradeOptionSelected && !isUpgraded;

  const isExchangeTunnel = yield* select(isExchangeTunnelSelector);
  const offered = yield* select(optionsSelector(direction));
  const products = yield* select(productsSelector(direction));
  const wanted = prepareOptionsForBookingUpdate(products, values, true);
  const options = isExchangeTunnel
    ? remainingTotals(wanted, journey)
    : remainingChanges(wanted, journey, before?.[direction]);

  const changesOptions =
    validateOptionQuantities({ values, options: offered, isExchangeTunnel }) &&
    (isExchangeTunnel ? changesTotals(options, journey) : options.some(one => one.quantity > 0));
  if (!changesOptions && !upgradeOptionSelected) return booking;

  const choice = { booking, direction, options, upgradeOptionSelected, isExchangeTunnel };
  return yield* askForChange((token, language) =>
    getApi().afterSaleAddOptions(token, choice, language),
  );
}
