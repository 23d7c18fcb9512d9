/*
 * Sends the chosen seats to the back end. submitSeats checks the parameters, builds the request
 * body and passes it to the API client, while chooseSeatsAgain first loads the map and looks up
 * the seats that the parameters already name. Both end in the same checks and the same request.
 */
import { type HttpResponse, type ApiConfig, createSeatMapApi } from '../api/client';
import { loadSeatMap } from '../api/loadSeatMap';
import { chooseSeatsRequest } from '../api/requests';
import { passengersWithSeatOf, type SeatMapParameters } from '../data/parameters';
import type { SeatMapData } from '../data/seatMapData';
import { type ChosenSeats, getInitialSelection } from './selection';

/** The back end's response, or `bypassed` when no seat was chosen and nothing was sent. */
export type SubmitResult = HttpResponse<unknown> | { bypassed: true };

export async function submitSeats(
  { baseURL, token }: ApiConfig,
  parameters: SeatMapParameters,
  data: SeatMapData,
  seats: ChosenSeats,
): Promise<SubmitResult> {
  const { bookingNumber, direction, service, afterSale, language: lang } = parameters;
  // A missing parameter rejects the promise before anything is built or sent, whereas an empty
  // choice is a normal result.
  const hasPassengers = passengersWithSeatOf(parameters).length > 0;
  if (
    !bookingNumber ||
    !direction ||
    !service.identifier ||
    !service.comfortZoneCode ||
    !hasPassengers
  )
    throw new Error('Some parameters are missing for submission');

  const body = chooseSeatsRequest(parameters, data, seats);
  // Counted in the body, because a key in `seats` may have no seat behind it.
  if (body.passengers.length === 0) return { bypassed: true };
  return createSeatMapApi({ baseURL, token, lang }).chooseSeats(body, bookingNumber, afterSale);
}

/** Chooses the seats that `parameters` names for the passengers, without showing the map. */
export async function chooseSeatsAgain(
  config: ApiConfig,
  parameters: SeatMapParameters,
): Promise<SubmitResult> {
  const data = await loadSeatMap(config, parameters);
  // Without `true`, `seats` would be empty and there would be nothing to submit.
  const { seats } = getInitialSelection(passengersWithSeatOf(parameters), data, true);
  return submitSeats(config, parameters, data, seats);
}
