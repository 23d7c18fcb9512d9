import type { APITypes } from '@zenta/core';
import { contentPictures } from '../content/contentPictures';
import { addDays, displayDay } from '../frame/calendar';
import { first, last } from '../frame/lists';
import type { Call } from '../frame/operation';
import {
  familyDescription,
  familyName,
  familyTagline,
  requiredOptionsOf,
} from '../railway/families';
import { isPromoDay } from '../railway/fares';
import { codes } from '../railway/network';
import { endsOf, SERVICE_TYPES } from '../railway/rideRecords';
import { traitsOf } from '../railway/traits';
import { idOfTrip, type Ride } from '../railway/trips';
import { resaleRecord } from '../resale/resaleOffers';
import { offerIdOf } from './offerIds';
import { familyOn, lowestPrice, type Demand, type Offer, type Package } from './offers';
import { hasAlert } from './salesAlerts';

export interface Search {
  direction: APITypes.Direction;
  demand: Demand;
  /** The traveller's, for the waiting lists and the alerts. */
  email?: string;
}

/** At or below this number, the traveller is told how many seats are left. */
const FEW_SEATS = 9;

const SPANISH_STATIONS = [codes.barcelona, codes.tarragona, codes.zaragoza, codes.madrid];

function packageRecord(call: Call, offered: Package, { party, today }: Demand): APITypes.Package {
  const { family, rides, price, originalPrice, isFull, seatsLeft } = offered;
  return {
    offerId: offerIdOf(party, today),
    productFamilyId: family,
    name: familyName(call, family),
    tagline: familyTagline(call, family),
    description: familyDescription(call, family),
    price,
    originalPrice,
    isPackageFull: isFull,
    physicalRemainingSeats: seatsLeft <= FEW_SEATS ? seatsLeft : undefined,
    color: family === 'KELM' ? 'blue' : undefined,
    requiredOptions: requiredOptionsOf(call, family).map(({ name, productCode, quantity }) => ({
      name,
      productCode,
      quantity,
    })),
    segmentsDetails: rides.map(each => ({
      serviceIdentifier: each.ride.id,
      name: familyName(call, each.family),
      productFamilyId: each.family,
      description: familyDescription(call, each.family),
    })),
    passengers: party.passengers.map(({ type }) => ({ type })),
  };
}

function segmentRecord(call: Call, ride: Ride): APITypes.ServiceSegment {
  const { t } = call;
  const crossesBorder = SPANISH_STATIONS.includes(ride.from) !== SPANISH_STATIONS.includes(ride.to);
  const identity = t(
    "Une <b>pièce d'identité</b> est exigée.",
    'You need <b>proof of identity</b>.',
  );

  return {
    id: ride.id,
    serviceName: ride.number,
    serviceDate: ride.day,
    productFamilyId: familyOn(call, ride, 'NEXT'),
    serviceType: SERVICE_TYPES[ride.speed],
    ...endsOf(call, ride),
    travelInfo: crossesBorder ? [{ content: `<p>${identity}</p>` }] : [],
    restrictionException: traitsOf(call, ride).isRestricted
      ? { message: t('Train réservé aux groupes', 'Train reserved for groups') }
      : null,
  };
}

const isGift = (call: Call, { trip }: Offer) => traitsOf(call, first(trip)).fare === 0;

function promoMessageOf(call: Call, offer: Offer) {
  const ride = first(offer.trip);
  if (offer.price === null) return null;
  if (isGift(call, offer)) return call.t('Offert', 'Free');
  return isPromoDay(ride.day) && traitsOf(call, ride).fare === undefined
    ? call.t('-20 %', '-20%')
    : null;
}

function salesOpeningOf(call: Call, { trip }: Offer) {
  const { t, settings } = call;
  const ride = first(trip);
  if (traitsOf(call, ride).salesAlert) return t('Bientôt en vente', 'On sale soon');

  const opening = displayDay(addDays(ride.day, -settings.classicDays));
  return t(`En vente à partir du ${opening}`, `On sale from ${opening}`);
}

const NO_BANNER = { resBannerTxt: null, resBannerImg: null };

/** Comes with each train on which a seat is being resold. */
const resaleBanner = (call: Call) => ({
  resBannerTxt: {
    title: call.t('Des places se sont libérées', 'Seats have come free'),
    content: call.t(
      '<p>Des voyageurs revendent leur billet sur des trains complets, <b>au prix habituel</b>.</p>',
      '<p>Travellers are reselling tickets for full trains, <b>at the usual price</b>.</p>',
    ),
  },
  resBannerImg: { content: contentPictures.addressOf(call, 'ticket') },
});

function serviceRecord(
  call: Call,
  offer: Offer,
  search: Search,
): Omit<APITypes.Service, 'isBestPrice'> {
  const { t } = call;
  const { trip, state, packages, price } = offer;
  const cheapest = packages.find(each => !each.isFull && each.price === price);
  const promoMessage = promoMessageOf(call, offer);
  const vedereviro = resaleRecord(call, offer, search.demand, search.email);
  const isAwaited = state === 'notYetOnSale';
  const isByPhone = state === 'byPhone';
  const byPhone = t(
    'Pour voyager à bord de ce train, <b>appelez notre service client</b>.',
    'To travel on this train, <b>call our customer service team</b>.',
  );

  return {
    id: idOfTrip(trip),
    serviceDate: first(trip).day,
    direction: search.direction,
    ...endsOf(call, first(trip), last(trip)),
    price,
    originalPrice: cheapest?.originalPrice,
    isPromo: promoMessage !== null,
    promoMessage,
    remainingSeats: cheapest && cheapest.seatsLeft <= FEW_SEATS ? cheapest.seatsLeft : null,
    full: state === 'full',
    packages: packages.map(each => packageRecord(call, each, search.demand)),
    segments: trip.map(ride => segmentRecord(call, ride)),
    kelmSalesOpeningMessage: isAwaited ? salesOpeningOf(call, offer) : null,
    registrationSalesOpening: {
      canRegister: isAwaited,
      isRegistered: hasAlert(call, trip, search.email),
    },
    titleUfrKelm: isByPhone ? t('Réservation par téléphone', 'Booking by phone') : null,
    messageUfrKelm: isByPhone ? `<p>${byPhone}</p>` : null,
    ...(vedereviro.canVedereviroDirect ? resaleBanner(call) : NO_BANNER),
    vedereviro,
  };
}

/** A free train shows its promotion, so another train gets the best-price mark. */
export function serviceRecords(call: Call, offers: Offer[], search: Search): APITypes.Service[] {
  const best = lowestPrice(offers.filter(offer => !isGift(call, offer)));
  return offers.map(offer => ({
    ...serviceRecord(call, offer, search),
    isBestPrice: best !== null && offer.price === best && !isGift(call, offer),
  }));
}
