/*
 * Turns the query of a search link into the parameters of the search screen. Plain texts are
 * copied by name, passengers are gathered from their bracketed fields, and counts fall back to 0.
 */
import { Utils } from '@zenta/core';
import type { SearchDeepLinkParams } from '#app/routes';

const PASSENGER_FIELD = /^passengers\[(\d+)\]\[(\w+)\]$/;
const TEXTS = ['target', 'origin', 'destination', 'outboundDate', 'inboundDate'];

/** The parameters of a search link. Links are untrusted, so only well-formed values are kept. */
export function searchParamsOf(query: string): SearchDeepLinkParams {
  const fields = new URLSearchParams(query);
  // A repeated text is dropped altogether: `destination=1&destination=2` gives no destination.
  const isText = (name: string) => TEXTS.includes(name) && fields.getAll(name).length === 1;
  const passengers = passengersOf(fields);

  return {
    ...Object.fromEntries([...fields].filter(([name]) => isText(name))),
    ...(passengers.length > 0 && { passengers }),
    nbBabies: numberOf(fields.get('nbBabies')),
    animalCount: numberOf(fields.get('animalCount')),
    military: fields.get('military') === 'true',
    deeplinkOpenTimestamp: Utils.clock.now().getTime(),
  };
}

/**
 * A missing field is null, which `Number` makes 0. `many` gives NaN and `Infinity` is not finite,
 * so both become 0 too.
 */
const numberOf = (text: string | null) => (Number.isFinite(Number(text)) ? Number(text) : 0);

function passengersOf(fields: URLSearchParams) {
  const byPosition = new Map<number, Record<string, string>>();
  for (const [address, value] of fields) {
    const [, position, field] = PASSENGER_FIELD.exec(address) ?? [];
    if (!field || field === 'discountCards') continue;
    const name = field === 'disability_type' ? 'disabilityType' : field;
    byPosition.set(Number(position), { ...byPosition.get(Number(position)), [name]: value });
  }
  // Positions only set the order, and gaps close: 0 and 5 give a list of two.
  return [...byPosition].sort(([a], [b]) => a - b).map(([, passenger]) => passenger);
}
