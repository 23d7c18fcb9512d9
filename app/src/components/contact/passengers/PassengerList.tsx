import { useState } from 'react';
import { useFormContext } from '#app/design-system/form/Form';
import type { ContactFormValues } from '../contactValues';
import { PassengerAccordion, type RowSettings } from './PassengerAccordion';
import {
  type BookedPassenger,
  type Favourite,
  knownPeople,
  optionNamedLike,
  optionsOfRow,
} from './passengerChoices';
import { useRowCount } from './useRowCount';

type Props = RowSettings & {
  bookingPassengers?: readonly BookedPassenger[];
  favouritePassengers?: readonly Favourite[];
  userIsAuthenticated?: boolean;
};

const PASSENGER_TYPES = { adults: 'A', children: 'C' } as const;

export function PassengerList({
  bookingPassengers = [],
  favouritePassengers = [],
  userIsAuthenticated,
  ...settings
}: Props) {
  const { profile } = settings;
  const form = useFormContext<ContactFormValues>();
  const rowCount = useRowCount(profile);
  const people = userIsAuthenticated ? knownPeople(profile, favouritePassengers) : undefined;

  const [chosenIds, setChosenIds] = useState(() =>
    bookingPassengers
      .filter(({ type }) => type === PASSENGER_TYPES[profile])
      .map(
        passenger => optionNamedLike(passenger, people ?? [], form.getState().values.customer)?.id,
      ),
  );

  return Array.from({ length: rowCount }, (_, index) => {
    const options = people && optionsOfRow(people, chosenIds, index);

    return (
      <PassengerAccordion
        key={index}
        {...settings}
        paths={form.paths.passengers[profile][index]!}
        order={index + 1}
        allowSelf={profile === 'adults' ? index === 0 : false}
        passengerOptions={options}
        selectedPassenger={options?.find(({ id }) => id === chosenIds[index])}
        onPassengerChange={({ id }) =>
          setChosenIds(ids => Object.assign([...ids], { [index]: id }))
        }
      />
    );
  });
}
