import { Utils } from '@zenta/core';
import type { SearchDeepLinkParams } from '#app/routes';

const PASSENGER_FIELD = /^passengers\[(\d+)\]\[(\w+)\]$/;
/** The home tab expects these parameters to be something other than strings. */
const NOT_TEXTS = ['originStation', 'destinationStation', 'passengers'];

/** The parameters of a search link. Links are untrusted, so only well-formed values are kept. */
export function searchParamsOf(query: string): SearchDeepLinkParams {
  const fields = new URLSearchParams(query);
  const isText = (name: string) =>
    !name.includes('[') && !NOT_TEXTS.includes(name) && fields.getAll(name).length === 1;
  const texts = Object.fromEntries([...fields].filter(([name]) => isText(name)));
  const passengers = passengersOf(fields);

  return {
    ...texts,
    ...(passengers.length > 0 && { passengers }),
    nbBabies: numberOf(texts.nbBabies),
    animalCount: numberOf(texts.animalCount),
    military: texts.military === 'true',
    deeplinkOpenTimestamp: Utils.clock.now().getTime(),
  };
}

const numberOf = (text?: string) => (Number.isFinite(Number(text)) ? Number(text) : 0);

function passengersOf(fields: URLSearchParams) {
  const byPosition = new Map<number, Record<string, string>>();
  for (const [name, value] of fields) {
    const [, position, field] = PASSENGER_FIELD.exec(name) ?? [];
    if (field && field !== 'discountCards')
      byPosition.set(Number(position), { ...byPosition.get(Number(position)), [field]: value });
  }
  return [...byPosition].sort(([a], [b]) => a - b).map(([, passenger]) => passenger);
}
