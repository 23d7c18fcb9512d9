import type { Direction, Family, Package, Passenger, Service, Travel } from '#core/api/records';
import { isHerited } from '#core/booking/afterSale/overrides';
import { journeyOptionsOf } from '#core/booking/bookedOptions';
import { RequestFailure } from '#core/store/failure';

export interface Rebooking {
  direction: Direction;
  service: Service;
  /** Identifies the one booked train to replace. If unset, the whole journey is replaced. */
  partialRebookSegmentServiceIdentifier?: string;
  /** Not sent. */
  forceRebook?: boolean;
}

const sortingPriceOf = ({ originalPrice = Number.MAX_VALUE }: Package) => originalPrice;

const sortPackagesByPrice = (packages: readonly Package[]) =>
  [...packages].sort((one, other) => sortingPriceOf(one) - sortingPriceOf(other));

/** The one package to book: of the family that the traveller has, or else the cheapest. */
function sanitizeRebookPackages(family: Family | undefined, packages: readonly Package[]) {
  const open = packages.filter(({ isPackageFull }) => !isPackageFull);
  const chosen =
    open.find(({ productFamilyId }) => productFamilyId === family) ?? sortPackagesByPrice(open)[0];
  if (!chosen) throw new RequestFailure('No available package');
  return [chosen];
}

export function toRebookRequest(
  { direction, service, partialRebookSegmentServiceIdentifier: trainId }: Rebooking,
  booked: { travel: Travel; passengers: Passenger[]; areBothExchanged: boolean },
) {
  const { travel, passengers, areBothExchanged } = booked;
  const newTrain = service.segments.find(({ id }) => id === trainId);
  const oldTrain =
    travel.segments.find(({ serviceIdentifier }) => serviceIdentifier === trainId) ??
    travel.segments[0];

  return {
    services: [
      {
        ...service,
        ...(newTrain && { id: newTrain.id, segments: [newTrain] }),
        packages: sanitizeRebookPackages(oldTrain?.productFamilyId, service.packages),
        direction,
      },
    ],
    options: newTrain?.options ?? journeyOptionsOf(travel),
    passengers,
    upgrade: false,
    herited: isHerited(travel, areBothExchanged),
    partialRebookSegmentServiceIdentifier: trainId,
  };
}
