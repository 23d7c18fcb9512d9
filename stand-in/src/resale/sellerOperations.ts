import { afterSale } from '../afterSale/afterSaleOperations';
import { dropChange } from '../afterSale/changes';
import { journeyRules } from '../afterSale/rules';
import { DIRECTIONS, firstRide, lastRide, type Booking, type Journey } from '../bookings/booking';
import { day, flag, listBetween, record, text } from '../frame/input';
import type { Call, Operations } from '../frame/operation';
import { stationCode } from '../railway/input';
import { offerSeats, proposeOffers, withdrawOffer } from './market';
import { refuseResale } from './refusals';

const offered = record({
  departureStationUic: stationCode,
  arrivalStationUic: stationCode,
  serviceName: text,
  serviceDate: day,
});

function isMeant(journey: Journey, named: ReturnType<typeof offered>) {
  const ride = firstRide(journey);
  return (
    ride.number === named.serviceName &&
    ride.day === named.serviceDate &&
    ride.from === named.departureStationUic &&
    lastRide(journey).to === named.arrivalStationUic
  );
}

function sell(call: Call, booking: Booking) {
  // A change that became firm later could take away the seats that a buyer was promised.
  dropChange(booking);

  for (const named of call.bodyAs(listBetween(1, 2, offered))) {
    const direction =
      DIRECTIONS.find(each => {
        const journey = booking.cart[each];
        return journey && isMeant(journey, named);
      }) ?? refuseResale(call, 'No such journey', 404);

    const { isOffered, canResell } = journeyRules(call, booking, direction);
    if (isOffered) refuseResale(call, 'Already on offer');
    if (!canResell) refuseResale(call, 'Not for resale');
    offerSeats(call, booking, direction);
  }
  proposeOffers(call);
  return { registered: true };
}

function withdraw(call: Call, booking: Booking) {
  const asked = call.body({ outbound: flag, inbound: flag });
  for (const direction of DIRECTIONS.filter(each => asked[each])) {
    if (booking.cart[direction]?.isResold) refuseResale(call, 'Already sold');
    withdrawOffer(call, booking, direction);
  }
  return { registered: false };
}

export const sellerOperations = {
  sellersWaitingListRegistration: afterSale(
    'POST /AfterSale/{bookingNumber}/vedereviro/sell',
    sell,
  ),
  sellerCancelRegistrationApi: afterSale(
    'POST /AfterSale/{bookingNumber}/vedereviro/delete',
    withdraw,
  ),
} satisfies Operations;
