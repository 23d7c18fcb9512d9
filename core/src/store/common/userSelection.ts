import type { Direction, Package, Service } from '#core/api/records';
import { isZentaSlow } from '#core/booking/trains';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { getServiceInfos, isSaleableService } from '#core/booking/services';

/** The train and the package that the traveller has chosen for each direction. */
export type Selections = Record<Direction, { service?: Service; selectedPackage?: Package }>;

export function takeService(
  state: Selections,
  { payload: { direction, service } }: { payload: { direction: Direction; service?: Service } },
) {
  const isSaleable = isSaleableService(service);
  if (service && !isSaleable) console.warn('The selected service is not saleable');
  state[direction].service = isSaleable ? service : undefined;
}

export function selectionSelectorsOf(slice: (state: RootState) => Selections) {
  const serviceSelector = selectorFactory(
    (direction: Direction) => (state: RootState) => slice(state)[direction].service,
  );
  const fromService = <Value>(read: (service?: Service) => Value) =>
    selectorFactory((direction: Direction) => createSelector(serviceSelector(direction), read));

  return {
    serviceSelector,
    selectedPackageSelector: selectorFactory(
      (direction: Direction) => (state: RootState) => slice(state)[direction].selectedPackage,
    ),
    serviceInfosSelector: fromService(getServiceInfos),
    hasZentaSlowSelector: fromService(service => !!service?.segments?.some(isZentaSlow)),
    isFullZentaSlowSelector: fromService(
      service => !!service?.segments?.length && service.segments.every(isZentaSlow),
    ),
    kelmMessageUfrSelector: fromService(service =>
      service?.messageUfrKelm
        ? { title: service.titleUfrKelm, content: service.messageUfrKelm }
        : undefined,
    ),
  };
}
