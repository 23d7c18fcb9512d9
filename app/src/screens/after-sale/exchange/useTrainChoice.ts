import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import type { AfterSalesRoutes } from '#app/routes';
import { trackJourneyChosen } from '#app/tracking/push/tripEvents';

const { actions, utils } = Store.AfterSale;

/** A train leads to its packages. Nothing is booked until one of those is chosen. */
export function useTrainChoice({ direction, isExchangeTunnel }: AfterSalesRoutes['SearchResults']) {
  const dispatch = useDispatch();
  const { goTo } = usePathNavigation();

  return (service: APITypes.Service) => {
    const train: AfterSalesRoutes['PackageSelection'] = {
      direction,
      isExchangeTunnel,
      packages: service.packages,
      serviceInfos: utils.getServiceInfos(service),
      handlePackageSelection(chosen, onDone) {
        const rebooking = { direction, service: { ...service, packages: [chosen] } };
        dispatch(actions.rebookBooking(rebooking, onDone));
      },
    };

    dispatch(actions.selectService(direction, service));
    goTo(`package-${direction}`, train);
    trackJourneyChosen(service);
  };
}
