import { normalizeSeatMap } from '../data/normalizeSeatMap';
import { offerHeldSeats } from '../data/offerHeldSeats';
import type { SeatMapParameters } from '../data/parameters';
import { type ApiConfig, createSeatMapApi } from './client';
import { getSeatMapRequest } from './requests';

export async function loadSeatMap(config: ApiConfig, parameters: SeatMapParameters) {
  const { bookingNumber, afterSale, isOneFloorCarriage, language: lang } = parameters;
  const { data } = await createSeatMapApi({ ...config, lang }).getSeatMap(
    getSeatMapRequest(parameters),
    bookingNumber,
    afterSale,
  );
  return offerHeldSeats(normalizeSeatMap(data, isOneFloorCarriage), parameters.passengers ?? []);
}
