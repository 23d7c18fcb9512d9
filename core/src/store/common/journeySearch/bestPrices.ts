import type { PricesQuery } from '#core/api/bodies';
import type { DayPrice } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { DIRECTIONS } from '#core/booking/directions';
import type { Traveler } from '#core/booking/travelers';
import { messageOf } from '#core/store/failure';
import { reportIfBug } from '#core/store/saga';
import { getDateBoundsAround } from '#core/utils/time/date';
import { amplitudeOf, dateOf, type BestPrices, type SearchedTrip } from './results';

/** Never fails: the trains are worth showing without the prices of the days around. */
export function* getJourneyBestPrices(
  params: SearchedTrip & { passengers: Traveler[]; nbAnimal?: number },
  askForPrices: (query: PricesQuery) => Generator<unknown, ApiResponse<DayPrice[]>>,
) {
  const prices: BestPrices = {};
  try {
    for (const direction of DIRECTIONS) {
      const day = dateOf(params, direction);
      if (!day) continue;

      const response = yield* askForPrices({
        passengers: params.passengers,
        origin: params.origin.UICStationCode,
        destination: params.destination.UICStationCode,
        nbAnimal: params.nbAnimal ?? 0,
        ...getDateBoundsAround(day, amplitudeOf(params)),
        direction,
      });
      if (response.ok) prices[direction] = response.data;
    }
  } catch (failure) {
    yield* reportIfBug(failure);
    console.warn('getJourneyBestPrices failed', messageOf(failure));
  }
  return prices;
}
