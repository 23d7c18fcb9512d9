import { type APITypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useModalNavigation, useSalesNavigation } from '../../../design-system/navigation';
import { isHighSpeed } from './trainKind';

const { actions, selectors } = Store.Sale;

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

  return {
    onJourneyPress(service: Service) {
      dispatch(actions.selectService(direction, service));
      sales.navigate('PackageSelection', { direction, trackingSubKey: direction });
      trackChoice(service);
    },

    onPressVedereviroInfo: (isVedeReviroDirect: boolean) =>
      modals.navigate('VedereviroInfosModal', { isVedeReviroDirect }),

    onPressVedereviroInscription(service: Service) {
      dispatch(actions.selectService(direction, service));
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
          ({ error, cancelled }) => {
            if (error?.content.message.includes('VEDEREVIRO_TICKET_NO_LONGER_AVAILABLE'))
              return modals.navigate('BuyerUnavailableResaleDirectModal', {
                service,
                passengers,
                direction,
                funnelType,
              });
            if (error || cancelled) return modals.navigate('FailedModal');

            sales.navigate('VedereviroProposal', { funnelType });
            dispatch(actions.selectService(direction, service));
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
