import {
  type APITypes,
  Assets,
  type BookingTypes,
  Constants,
  type JourneySearchTypes,
  Store,
  Utils,
  Validators,
} from '@zenta/core';
import type { SalesRoutes } from '#app/routes';
import type { Remote } from './remote';

const { actions, selectors } = Store.Sale;

type Direction = APITypes.Direction;
type Place = keyof typeof Assets.network.codes;
type Page = {
  [Name in keyof SalesRoutes]: { name: Name; params?: SalesRoutes[Name] };
}[keyof SalesRoutes];

/**
 * A sale that has reached the step `until`. By default: one adult, Paris Sud to Marseille in 16
 * days.
 */
export type SaleScene = {
  until:
    | 'SearchResults'
    | 'PackageSelection'
    | 'OptionsSelection'
    | 'ContactForm'
    | 'SeatMap'
    | 'CartSummary'
    | 'Payment'
    | 'BookingConfirmation';
  /** The journey at whose step the sale stops, where each journey has its own. */
  direction?: Direction;
  from?: Place;
  to?: Place;
  outboundInDays?: number;
  /** Makes it a return trip. */
  inboundInDays?: number;
  passengers?: JourneySearchTypes.Traveler[];
  nbAnimal?: number;
  nbBabies?: number;
  /** The number of the outbound's first train. By default, the first train that is on sale. */
  train?: string;
  family?: APITypes.Package['productFamilyId'];
  /** Added to each journey. */
  options?: BookingTypes.SelectedOption[];
};

/** Runs the steps of a sale in the store. Returns the routes that a traveller would have opened. */
export async function prepareSale(remote: Remote, scene: SaleScene) {
  const pages: Page[] = [];
  for await (const page of stepsOf(remote, scene)) {
    pages.push(page);
    const direction = page.params && 'direction' in page.params && page.params.direction;
    const isThere = !direction || direction === (scene.direction ?? 'outbound');
    if (page.name === scene.until && isThere) return pages;
  }
  throw new Error(`This sale has no ${scene.direction} ${scene.until}`);
}

async function* stepsOf(remote: Remote, scene: SaleScene): AsyncGenerator<Page> {
  const directions: Direction[] =
    scene.inboundInDays === undefined ? ['outbound'] : ['outbound', 'inbound'];
  await search(remote, scene);
  for (const direction of directions) yield* journeyStepsOf(remote, scene, direction);

  yield { name: 'ContactForm' };
  await fillInContacts(remote);
  if (scene.until === 'SeatMap')
    for (const direction of directions)
      yield { name: 'SeatMap', params: { direction, segmentIndex: 0 } };
  yield { name: 'CartSummary' };
  yield { name: 'Payment' };
  await pay(remote);
  yield { name: 'BookingConfirmation', params: { isPaymentPending: false, isPurchase: true } };
}

async function* journeyStepsOf(
  { dispatch, select, request, finished }: Remote,
  { train, family, options = [] }: SaleScene,
  direction: Direction,
): AsyncGenerator<Page> {
  const params = { direction, trackingSubKey: direction };
  yield { name: 'SearchResults', params };

  const isWanted = (offer: APITypes.Package) =>
    !offer.isPackageFull && (!family || offer.productFamilyId === family);
  const service = select(selectors.journeySearchServicesByDirectionSelector(direction)).find(
    ({ full, segments, packages }) =>
      train && direction === 'outbound'
        ? segments[0]?.serviceName === train
        : !full && packages.some(isWanted),
  );
  const offer = service?.packages.find(isWanted);
  if (!service || !offer) throw new Error(`No ${direction} train fits the scene`);
  dispatch(actions.selectService(direction, service));
  yield { name: 'PackageSelection', params };

  // Otherwise the page of the packages would open its comparison over the later steps.
  dispatch(Store.UserFlags.actions.setHasShownComparisonOfferModal());
  await request(actions.selectPackage, direction, offer, undefined);
  dispatch(actions.fetchOptions(direction));
  await finished(selectors.optionsStatusSelector(direction));
  yield { name: 'OptionsSelection', params };

  await request(actions.submitOptions, direction, options);
  await finished(selectors.journeySearchStatusSelector);
}

async function search({ dispatch, select, request, finished }: Remote, scene: SaleScene) {
  const { from = 'parisSud', to = 'marseille', outboundInDays = 16, inboundInDays } = scene;
  const { passengers = [{ type: 'A' }], nbAnimal, nbBabies } = scene;
  dispatch(Store.Stations.actions.fetchStations());
  await finished(Store.Stations.selectors.statusSelector);

  const stationAt = (place: Place) =>
    select(Store.Stations.selectors.stationByUICCodeSelector(Assets.network.codes[place]))!;
  const dayIn = (days: number) =>
    Utils.clock.inParis().add(days, 'day').format(Constants.DATE_PARSING_FORMAT);
  const params = {
    origin: stationAt(from),
    destination: stationAt(to),
    outboundDate: dayIn(outboundInDays),
    inboundDate: inboundInDays === undefined ? undefined : dayIn(inboundInDays),
    passengers,
    nbAnimal,
    nbBabies,
  };
  await request(actions.fetchJourneys, { params, saveInHistory: true });
}

const FIRST_NAMES = ['Ada', 'Basile', 'Clara', 'David', 'Élise', 'Félix', 'Gina', 'Henri', 'Inès'];

async function fillInContacts({ select, request }: Remote) {
  await Utils.phone.load();
  const { adults, children } = select(selectors.contactFormSelector)!.passengers;
  const personAt = (index: number) =>
    ({
      gender: index % 2 ? 'M' : 'F',
      firstName: FIRST_NAMES[index]!,
      lastName: 'Morel',
      birthdate: `12/03/${Utils.clock.inParis().year() - (index < adults.length ? 36 : 6)}`,
      phoneNumber: '+33639980892',
    }) as const;

  const values = {
    customer: { ...personAt(0), email: 'ada@example.org', postCode: '69001' },
    passengers: {
      adults: adults.map((row, index) => ({ ...row, ...personAt(index) })),
      children: children.map((row, index) => ({ ...row, ...personAt(adults.length + index) })),
    },
  };
  await request(
    actions.updateBookingContacts,
    Validators.contactInfo.sanitizeValidationParams(values),
  );
}

async function pay({ select, request }: Remote) {
  if (!select(selectors.bookingPaymentRequiredSelector))
    return request(actions.confirmBooking, select(selectors.bookingNumberSelector));

  const end = 'https://next.zenta.example/loader';
  await request(actions.makePayment, {
    paymentToken: 'test-1112',
    paymentMethod: 'NONE_INV_MOBILE',
    returnUrl: end,
    pendingUrl: end,
    errorUrl: end,
  });
}
