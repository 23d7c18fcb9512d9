import type { i18nTypes } from '@zenta/core';
import { type Customer, fullName, type PassengerRow, type Profile } from '../contactValues';
import type { PassengerOption } from './passengerChoices';

export const accordionIdOf = (profile: Profile, order: number) => `${profile} - ${order}`;

const dashed = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' - ');

export function disabilityLabelOf({ disabilityType }: PassengerRow, t: i18nTypes.Translate) {
  const labels: Partial<Record<string, string>> = t('common.disabilityTypes');
  return labels[disabilityType ?? ''];
}

type Place = { profile: Profile; order: number };

/** `buyer` is given for the buyer's own row. */
export function rowHeading(
  row: PassengerRow,
  buyer: Customer | undefined,
  { profile, order }: Place,
  t: i18nTypes.Translate,
) {
  const name = fullName(buyer ?? row) || fullName(row);
  const { birthdate } = buyer ?? row;

  return {
    label: dashed(
      name || t(`common.travelersOrdered.${profile}`, { order }),
      disabilityLabelOf(row, t),
    ),
    subtitle: dashed(birthdate || t('common.noInfoProvided'), row.discountCardDesc),
  };
}

export const isIncomplete = ({ firstName, lastName, gender, birthdate }: PassengerRow) =>
  !firstName || !lastName || (!!gender && !birthdate);

export const isChangeOfKnownPassenger = (start: PassengerRow, isDirty: boolean) =>
  isDirty && !!start.firstName && !!start.lastName && !!start.birthdate;

type Situation = {
  /** The first adult, who is the buyer. */
  isSelf: boolean;
  hasChoiceList: boolean;
  chosen?: PassengerOption['type'];
  /** After the sale, a row in error must be open to correction whoever it is. */
  needsCorrection: boolean;
};

export function showsIdentityFields({ isSelf, hasChoiceList, chosen, needsCorrection }: Situation) {
  if (needsCorrection || chosen === 'New') return true;
  if (chosen === 'Me' || (hasChoiceList && !chosen)) return false;
  return !isSelf;
}
