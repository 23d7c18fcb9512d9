import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useRebooking } from './useRebooking';

const { selectors, utils } = Store.AfterSale;

export function PackageSelection({ route: { params } }: AfterSalesScreenProps<'PackageSelection'>) {
  const { direction } = params;
  const [firstTrain] = useSelector(selectors.journeySearchServicesByDirectionSelector(direction));
  const { rebook, isLoading } = useRebooking(params);

  return (
    <ScreenContents.NextPackageSelection
      isAfterSale
      serviceInfos={params.serviceInfos ?? utils.getServiceInfos(firstTrain)}
      packagesInfos={params.packages ?? firstTrain?.packages}
      kelmPackageCms={useSelector(Store.Sale.selectors.packKelmBlocCmsSelector)}
      kelmUfrMessage={useSelector(selectors.kelmMessageUfrSelector(direction))}
      isBookingZentaPlusOrSeatMapSelected={useSelector(
        selectors.isBookingZentaPlusOrSeatMapSelectedSelector(direction),
      )}
      isOpenday={useSelector(selectors.isBookingOpendaySelector)}
      expiryTimestamp={useSelector(selectors.bookingExpiryTimestampSelector)}
      isLoading={isLoading}
      onSelectPackage={rebook}
    />
  );
}
