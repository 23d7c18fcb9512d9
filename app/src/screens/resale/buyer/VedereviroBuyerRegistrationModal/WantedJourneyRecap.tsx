import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { TravelRecap } from '#app/components/cart-summary/TravelRecap';
import { PetNotice } from '#app/components/resale/PetNotice';
import {
  detailsForJourneySearchPassengers,
  detailsForPets,
} from '#app/components/resale/price-details/travelerRows';
import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import type { WantedJourney } from '#app/routes';

export function WantedJourneyRecap({ service, passengers, direction }: WantedJourney) {
  const { t } = useIntl();
  const nbAnimal = useSelector(Store.Sale.selectors.journeySearchParamsSelector)?.nbAnimal;
  const prices = service.vedereviro.vedereviroPrices;

  const details = [
    ...detailsForJourneySearchPassengers(t, passengers, prices, 'adults'),
    ...detailsForJourneySearchPassengers(t, passengers, prices, 'children'),
    ...detailsForPets(t, { count: nbAnimal, totalPrice: 0 }, t('common.addInAfterSale')),
  ];

  return (
    <Box marginVertical="xxs">
      <TravelRecap
        direction={direction}
        date={service.departureStation.departureTimestamp ?? service.serviceDate}
        total={prices?.total}
        segments={service.segments}
        groups={[
          { variant: 'travelers', title: t('cartHandler.whoTravels'), marginTop: false, details },
        ]}
        hideCo2Message
      />
      <PetNotice nbAnimal={nbAnimal} />
    </Box>
  );
}
