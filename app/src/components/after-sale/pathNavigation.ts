import { type AfterSaleTypes, type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { type Destination, useAfterSalesNavigation } from '#app/design-system/navigation';
import type { AfterSalesRoutes, StepParams } from '#app/routes';

type Direction = APITypes.Direction;
type StepKey = AfterSaleTypes.PathStepKey | `package-${Direction}`;

export type NavigationTarget = { name: keyof AfterSalesRoutes; options: StepParams };

const journeySteps = (direction: Direction): [StepKey, NavigationTarget][] => {
  const options = { direction, trackingSubKey: direction };
  return [
    [`rebook-${direction}`, { name: 'SearchResults', options }],
    [`package-${direction}`, { name: 'PackageSelection', options }],
    [`options-${direction}`, { name: 'OptionsSelection', options }],
    [`seat-map-${direction}-0`, { name: 'SeatMap', options: { ...options, segmentIndex: 0 } }],
    [`seat-map-${direction}-1`, { name: 'SeatMap', options: { ...options, segmentIndex: 1 } }],
  ];
};

const TARGETS = new Map<
  string | undefined,
  { name: NavigationTarget['name']; options?: StepParams }
>([
  ...journeySteps('outbound'),
  ...journeySteps('inbound'),
  ['contact', { name: 'ContactForm' }],
  ['add-passengers', { name: 'AddPassengers' }],
  ['recap', { name: 'CartSummary' }],
  ['payment', { name: 'Payment' }],
  ['confirmation', { name: 'BookingConfirmation' }],
]);

/** The route of a step of the after-sale path. A step without a screen leads to the booking page. */
export function getNavigationFromPathKey(key?: string, params?: StepParams): NavigationTarget {
  const { name = 'Booking', options } = TARGETS.get(key) ?? {};
  return { name, options: { ...options, ...params, funnelType: 'afterSales' } };
}

export function usePathNavigation() {
  const store = useStore<CommonTypes.RootState>();
  const afterSales = useAfterSalesNavigation();

  return useMemo(() => {
    const goTo = (key?: StepKey, params?: StepParams) => {
      const { name, options } = getNavigationFromPathKey(key, params);
      // The table gives each route the parameters that it requires.
      afterSales.navigate(...([name, options] as Destination<AfterSalesRoutes>));
    };

    /** Reads the path when it is called, so it is right in a request's callback too. */
    const goToStepAfter = (key: AfterSaleTypes.PathStepKey, params?: StepParams) =>
      goTo(Store.AfterSale.selectors.nextStepSelector(key)(store.getState())?.key, params);

    /** The first step after `applyTicketPath` comes from the path that it returns. */
    const goOnAlong = (path: AfterSaleTypes.PathStep[], key: StepKey, params?: StepParams) =>
      goTo(path[path.findIndex(step => step.key === key) + 1]?.key, params);

    return { goTo, goToStepAfter, goOnAlong };
  }, [store, afterSales]);
}
