import { MAX_PAX, type TravelerCounts, TRAVELERS_TYPE } from '#core/booking/travelers';
import { assertNever } from '#core/utils/assertNever';
import { asBoolean, numberOrZero } from '#core/validators/conversions';
import { ErrorKeys } from '#core/validators/errorKeys';
import {
  ANYTHING,
  type Check,
  type Fields,
  type NumberRule,
  type Scope,
} from '#core/validators/rule';
import { validateWithSchema } from '#core/validators/validate';

const { ADULT, CHILD } = TRAVELERS_TYPE;
const { WHEELCHAIR_NO_CHILD_ALLOWED, WHEELCHAIR_USER_MAX_PAX, WHEELCHAIR_USER_MIN_CHILD } =
  ErrorKeys;

type CountCheck = Check<number>;

const countOf = (field: keyof TravelerCounts, { parent }: Scope) => numberOrZero(parent[field]);

const whole = (key: string): CountCheck => [Number.isInteger, key];
const atLeast = (least: number, key: string): CountCheck => [count => count >= least, key];
const atMost = (most: number, key: string): CountCheck => [count => count <= most, key];

const totalAtMost = (most: number, key: string): CountCheck => [
  (_, scope) => countOf('adults', scope) + countOf('children', scope) <= most,
  key,
];
const anAdultForEach = (field: keyof TravelerCounts, key: string): CountCheck => [
  (_, scope) => countOf(field, scope) <= countOf('adults', scope),
  key,
];

const totalOfNine = totalAtMost(MAX_PAX, ErrorKeys.MAX_PAX);
const totalOfTwo = totalAtMost(2, WHEELCHAIR_USER_MAX_PAX);
const anAdultForEachPet = anAdultForEach('pets', ErrorKeys.MAX_PETS);
const anAdultForEachBaby = anAdultForEach('nbBabies', ErrorKeys.MAX_BABY_PASSENGER);
const noBabyWithCardHolder: CountCheck = [
  (babies, { parent }) =>
    babies < 1 || !parent.wheelchairUser || asBoolean(parent.disabilityCard) !== true,
  ErrorKeys.WHEELCHAIR_NO_BABY_ALLOWED,
];

const count = (...checks: CountCheck[]): NumberRule => ({ type: 'number', checks });
const adults = (...checks: CountCheck[]) => ({ ...count(...checks), required: 'minAdults' });
const babies = (...checks: CountCheck[]) =>
  count(
    whole('integerBabyPassenger'),
    atLeast(0, 'minBabyPassenger'),
    anAdultForEachBaby,
    noBabyWithCardHolder,
    ...checks,
  );

const withoutWheelchair: Fields = {
  // Its value has selected this rule set, so it is already valid.
  wheelchairUser: ANYTHING,
  disabilityCard: { type: 'boolean' },
  adults: adults(
    whole('integerAdults'),
    anAdultForEachBaby,
    atLeast(1, 'minAdults'),
    totalOfNine,
    anAdultForEachPet,
  ),
  children: count(whole('integerChildren'), atLeast(0, 'minChildren'), totalOfNine),
  pets: count(whole('integerPets'), atLeast(0, 'minPets'), anAdultForEachPet),
  nbBabies: babies(),
};

const withWheelchair: Fields = { ...withoutWheelchair, nbBabies: babies(totalOfTwo) };

const adultWithCard: Fields = {
  ...withWheelchair,
  adults: adults(
    anAdultForEachPet,
    totalOfTwo,
    whole('integerAdults'),
    atLeast(1, 'minAdults'),
    atMost(2, WHEELCHAIR_USER_MAX_PAX),
  ),
  children: count(atLeast(0, 'minChildren'), atMost(0, WHEELCHAIR_NO_CHILD_ALLOWED)),
};

const adultWithoutCard: Fields = {
  ...withWheelchair,
  adults: adults(whole('integerAdults'), anAdultForEachPet, atLeast(1, 'minAdults'), totalOfTwo),
  children: count(atLeast(0, 'minChildren'), totalOfTwo),
};

const childInWheelchair: Fields = {
  ...withWheelchair,
  adults: adults(atLeast(1, 'minAdults'), atMost(1, WHEELCHAIR_USER_MAX_PAX)),
  children: {
    ...count(atLeast(1, WHEELCHAIR_USER_MIN_CHILD), atMost(1, WHEELCHAIR_USER_MAX_PAX)),
    required: WHEELCHAIR_USER_MIN_CHILD,
  },
};

function schemaFor({ wheelchairUser, disabilityCard }: TravelerCounts) {
  switch (wheelchairUser) {
    case undefined:
      return withoutWheelchair;
    case ADULT:
      return asBoolean(disabilityCard) === true ? adultWithCard : adultWithoutCard;
    case CHILD:
      return childInWheelchair;
    default:
      return assertNever(wheelchairUser);
  }
}

export const validate = (counts: TravelerCounts) =>
  validateWithSchema(schemaFor(counts ?? {}), counts, { allowUnknown: false });

export function shouldWarnWheelchairShrink(counts: TravelerCounts) {
  const errors = validate(counts);
  return (
    errors?.adults === WHEELCHAIR_USER_MAX_PAX ||
    errors?.children === WHEELCHAIR_USER_MAX_PAX ||
    errors?.children === WHEELCHAIR_NO_CHILD_ALLOWED
  );
}

/** Cuts the party down to those who may travel with its wheelchair user. */
export function wheelchairShrinkPassengers<Counts extends TravelerCounts>(counts: Counts): Counts {
  const { wheelchairUser, adults = 1, children = 0, pets = 0 }: TravelerCounts = counts;
  const shrunkTo = (party: { adults: number; children: number }) => ({
    ...counts,
    ...party,
    pets: Math.min(pets, party.adults),
    nbBabies: 0,
  });

  switch (wheelchairUser) {
    case undefined:
      return counts;
    case ADULT:
      return shrunkTo({
        adults: children > 0 || adults > 2 ? 1 : Math.max(1, adults),
        children: 0,
      });
    case CHILD:
      return shrunkTo({ adults: 1, children: 1 });
    default:
      return assertNever(wheelchairUser);
  }
}
