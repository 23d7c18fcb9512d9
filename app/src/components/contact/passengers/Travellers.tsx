import { useState } from 'react';
import { Dividers, RoundedBox } from '#app/design-system/primitives';
import { BabyPassengerCard } from '#app/design-system/travel/BabyPassengerCard';
import { useIntl } from '#app/intl';
import type { Profile } from '../contactValues';
import type { Communities } from './CommunityCodeField';
import type { BookedPassenger, Favourite } from './passengerChoices';
import { PassengerList } from './PassengerList';
import { accordionIdOf } from './passengerRowModel';
import { WhoTravelsHeader } from './WhoTravelsHeader';

export type TravellersProps = {
  bookingPassengers?: readonly BookedPassenger[];
  bookingBabyCount?: number;
  userIsAuthenticated?: boolean;
  favouritePassengers?: Record<Profile, readonly Favourite[]>;
  /** The communities that issue large-family cards. */
  codes?: Communities;
  isAfterSale?: boolean;
  /** Whether the passengers' details may be changed. True by default. */
  canUpdateContactForm?: boolean;
};

const PROFILES = ['adults', 'children'] as const;

export function Travellers(props: TravellersProps) {
  const { t } = useIntl();
  const [openedAccordionId, setOpenedAccordionId] = useState(accordionIdOf('adults', 1));

  return (
    <RoundedBox paddingBottom={0}>
      <WhoTravelsHeader title={t('contactForm.whoTravels')} babyCount={props.bookingBabyCount} />
      <Dividers.Horizontal marginVertical="xs" />
      {PROFILES.map(profile => (
        <PassengerList
          key={profile}
          profile={profile}
          bookingPassengers={props.bookingPassengers}
          userIsAuthenticated={props.userIsAuthenticated}
          favouritePassengers={props.favouritePassengers?.[profile]}
          codes={props.codes}
          isAfterSale={props.isAfterSale}
          editableInputs={props.canUpdateContactForm}
          openedAccordionId={openedAccordionId}
          setOpenedAccordionId={setOpenedAccordionId}
        />
      ))}
      <BabyPassengerCard bookingBabyCount={props.bookingBabyCount} />
    </RoundedBox>
  );
}
