import { type APITypes, Constants } from '@zenta/core';

const { BENCH, KELM, NEXT, PLUS } = Constants.PRODUCT_FAMILY_ID;

type Package = APITypes.Package;
type OfFamily = Pick<Package, 'productFamilyId'>;

export const isPlus = ({ productFamilyId }: OfFamily) => productFamilyId === PLUS;
export const isBench = ({ productFamilyId }: OfFamily) => productFamilyId === BENCH;
const isNext = ({ productFamilyId }: OfFamily) => productFamilyId === NEXT;
const isKelm = ({ productFamilyId }: OfFamily) => productFamilyId === KELM;

type Context = { isOpenday?: boolean; isBookingZentaPlusOrSeatMapSelected?: boolean };

/** Which layout the cards of a train's packages get, and what is shown around them. */
export function packagesModel(packages: readonly Package[], context: Context) {
  const isBenchLayout = packages.some(
    offer => isBench(offer) || offer.segmentsDetails?.some(isBench),
  );

  return {
    isBenchLayout,
    hasClassicSpeedBanner: packages.some(offer => isKelm(offer) && offer.color === 'blue'),
    hasComparisonLink: packages.some(isPlus) && packages.some(isNext) && !context.isOpenday,
    hasOptionsLostNotice: isBenchLayout && !!context.isBookingZentaPlusOrSeatMapSelected,
  };
}

export const hasMainCard = (offer: Package) => isNext(offer) || isPlus(offer) || isKelm(offer);

export type TrainOfJourney = Pick<APITypes.ServiceSegment, 'id'> &
  Record<'departureStation' | 'arrivalStation', { name: string }>;

/** One block for each kind of seat on the way; none when the package's own description will do. */
export function benchBlocks(
  { segmentsDetails: details = [] }: Package,
  segments: readonly TrainOfJourney[],
) {
  if (details.length <= 1 || details.every(isNext)) return [];

  const stretchOf = (trainId: string) => {
    const train = segments.find(({ id }) => id === trainId);
    return {
      origin: { name: train?.departureStation.name ?? '' },
      destination: { name: train?.arrivalStation.name ?? '' },
    };
  };

  return details
    .filter((detail, index) => details.findIndex(({ name }) => name === detail.name) === index)
    .map(detail => ({
      ...detail,
      stretch: details.every(isBench) ? undefined : stretchOf(detail.serviceIdentifier),
    }));
}

export type BenchBlock = ReturnType<typeof benchBlocks>[number];
