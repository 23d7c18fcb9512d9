import { type APITypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';
import { areSeatsGone } from '#app/components/resale/areSeatsGone';
import { useModalNavigation, useSalesNavigation } from '#app/Hooks';
import { isHighSpeed } from './trainKind';

const { actions, selectors, utils } = Store.Sale;

type Service = APITypes.Service;

/** Where each press on a journey card leads. */
export function useJourneyPresses(
  direction: APITypes.Direction,
  trackChoice: (service: Service) => void,
) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const passengers = useSelector(selectors.journeySearchParamsSelector)?.passengers ?? [];

  // The sale cannot hold a full train, so a resale only clears the earlier choice.
  const selectResold = (service: Service) =>
    dispatch(
      actions.selectService(direction, utils.isSaleableService(service) ? service : undefined),
    );

  // Left in the store, the match would go into the booking of another train, which is then refused.
  const release = (offer?: APITypes.VedereviroAssignment) => {
    const matchingId = offer?.journeySearchInput?.vedereviroMatchingId;
    if (matchingId) dispatch(actions.declineMatching({ matchingId }));
  };

  return {
    onJourneyPress(service: Service) {
      dispatch(actions.selectService(direction, service));
      sales.navigate('PackageSelection', { direction, trackingSubKey: direction });
      trackChoice(service);
    },

    onPressVedereviroInfo: (isVedeReviroDirect: boolean) =>
      modals.navigate('VedereviroInfosModal', { isVedeReviroDirect }),

    onPressVedereviroInscription(service: Service) {
      selectResold(service);
      modals.navigate('VedereviroBuyerRegistrationModal', {
        service,
        passengers,
        direction,
        funnelType: 'resaleStandard',
      });
    },

    onResaleDirect(service: Service) {
      const { segments, departureStation, arrivalStation } = service;
      const serviceName = segments[0]?.serviceName ?? '';
      const funnelType = 'resaleDirect';

      dispatch(
        actions.assignDirectSellers(
          { serviceName, departureStation, arrivalStation, passengers },
          result => {
            // The traveller has left, or has chosen another train meanwhile.
            if (!sales.isFocused()) return release(result.data);
            if (areSeatsGone(result))
              return modals.navigate('BuyerUnavailableResaleDirectModal', {
                service,
                passengers,
                direction,
                funnelType,
              });
            if (hasFailed(result)) return modals.navigate('FailedModal');

            sales.navigate('VedereviroProposal', { funnelType });
            selectResold(service);
          },
        ),
      );
    },

    onSalesOpeningRegistration: (service: Service, setIsRegistered: (is: boolean) => void) =>
      modals.navigate('SalesOpeningRegistrationModal', {
        service,
        setIsRegistered,
        trackingSubKey: `${direction}/${isHighSpeed(service) ? 'highspeed' : 'classic'}`,
      }),
  };
}
