import type { Segment, Travel } from '#core/api/records';
import { PRODUCT_FAMILY_ID, SERVICE_TYPE } from '#core/constants/general';
import { now } from '#core/utils/time/clock';

/** A train of a search result or of a booking. */
type Train = Pick<Segment, 'serviceType' | 'productFamilyId'>;

export const isZentaSlow = (train?: Train) =>
  train?.serviceType?.code === SERVICE_TYPE.CLASSIC_TRAIN;

export const isZentaPlus = (train?: Train) => train?.productFamilyId === PRODUCT_FAMILY_ID.PLUS;

/** For a train, or for a whole journey. */
export const isCancelled = (part?: Pick<Travel | Segment, 'state'> | null) =>
  part?.state === 'Cancelled';

export const hasArrived = ({ arrivalStation }: Pick<Travel, 'arrivalStation'>) =>
  Date.parse(arrivalStation.arrivalTimestamp ?? '') < now().getTime();

export type FamilyThemeColor = 'primary' | 'secondary';

/** The families with an individual seat: they have a colour, and can offer a seat map. */
export const isSeatedFamily = (family?: string) =>
  family === PRODUCT_FAMILY_ID.KELM ||
  family === PRODUCT_FAMILY_ID.NEXT ||
  family === PRODUCT_FAMILY_ID.PLUS;

export function getFamilyThemeColor(trains: readonly Train[]): FamilyThemeColor | undefined {
  const hasColor =
    trains.length > 0 && trains.every(train => isSeatedFamily(train.productFamilyId));
  if (!hasColor) return undefined;
  return trains.some(isZentaPlus) ? 'secondary' : 'primary';
}

/** Only the first two trains of a journey decide its packages and seat maps. */
export const leadingSegmentsOf = (travel?: Travel | null) => travel?.segments.slice(0, 2) ?? [];
