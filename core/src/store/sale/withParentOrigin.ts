import type { StationRecord } from '#core/api/records';
import type { StationMap } from '#core/store/stations/order';

/** The price map identifies a city by its agglomeration, not by its stations. */
export function withParentOrigin<Params extends { origin: StationRecord }>(
  params: Params | undefined,
  stations: StationMap,
) {
  if (!params?.origin) return undefined;

  const parent = params.origin.parent && stations.get(params.origin.parent);
  return parent ? { ...params, origin: parent.station } : params;
}
