import { type JourneySearchTypes, Validators } from '@zenta/core';
import { paxOf } from '#app/components/search/travelersForm';
import type { TravelersFormValues } from '#app/routes';

const { shouldWarnWheelchairShrink, wheelchairShrinkPassengers } = Validators.journeySearchPAX;

export type WheelchairAnswers = {
  hasWheelchair?: boolean;
  passengerType?: JourneySearchTypes.TravelerType;
  hasDisabilityCard: boolean;
};

/** Some of the party would have to be left out. */
export const shrinksParty = (
  travelers: TravelersFormValues,
  wheelchairUser: JourneySearchTypes.TravelerType = 'A',
) => shouldWarnWheelchairShrink({ ...paxOf(travelers), wheelchairUser });

export const withWheelchairUser = (travelers: TravelersFormValues, answers: WheelchairAnswers) =>
  wheelchairShrinkPassengers<TravelersFormValues>({
    ...travelers,
    wheelchairUser: answers.passengerType,
    disabilityCard: answers.hasDisabilityCard,
    pets: 0,
  });

export const withoutWheelchairUser = (travelers: TravelersFormValues): TravelersFormValues => ({
  ...travelers,
  wheelchairUser: undefined,
  disabilityCard: false,
});

/** Whatever is wrong with an answer, the traveller reads that it is required. */
export function validateAnswers(answers: WheelchairAnswers) {
  const errors = Validators.journeySearchWheel.validate(answers);
  return errors && Object.fromEntries(Object.keys(errors).map(name => [name, 'fieldRequired']));
}
