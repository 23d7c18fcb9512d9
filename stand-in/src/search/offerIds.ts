// A booking request names neither travellers nor pets. They are encoded in the package id, so that
// a search stores nothing on the server.
import type { APITypes } from '@zenta/core';
import { day, record, text, type Check } from '../frame/input';
import { refuse } from '../frame/refusal';
import type { Party } from '../railway/fares';
import { partyFields } from '../railway/input';

export interface Searched extends Party {
  pricedOn: APITypes.Day;
}

export const offerIdOf = ({ passengers, nbAnimal, nbBabies }: Party, pricedOn: APITypes.Day) =>
  Buffer.from(JSON.stringify({ passengers, nbAnimal, nbBabies, pricedOn })).toString('base64url');

const readSearched = record({ ...partyFields, pricedOn: day });

export const searched: Check<Searched> = (value, name) => {
  const offerId = text(value, name);
  try {
    return readSearched(JSON.parse(Buffer.from(offerId, 'base64url').toString()), name);
  } catch {
    return refuse(400, `${name} must come from a search`);
  }
};
