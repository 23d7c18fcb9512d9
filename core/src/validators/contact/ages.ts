import dayjs, { type ConfigType } from 'dayjs';
import { CHILD_AGE_LIMIT } from '#core/constants/general';

const MIN_ACCOMPANIST_AGE = 18;

/** The birth dates at the age limits on the day of travel. The rules read them by name. */
export function birthDateBounds(dayOfTravel: ConfigType) {
  const bornAged = (years: number) => dayjs(dayOfTravel).subtract(years, 'year').toDate();

  return {
    minAdultBirthDate: bornAged(CHILD_AGE_LIMIT),
    minAccompanyingPersonBirthDate: bornAged(MIN_ACCOMPANIST_AGE),
    minChildBirthDate: bornAged(CHILD_AGE_LIMIT),
    minCustomerBirthDate: bornAged(CHILD_AGE_LIMIT),
  };
}
