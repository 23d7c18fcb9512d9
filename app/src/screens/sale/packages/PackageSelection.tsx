import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isPlus } from '#app/components/packages/packagesModel';
import { useModalNavigation } from '#app/Hooks';
import type { SalesScreenProps } from '#app/routes';
import { NextPackageSelection } from '#app/ScreenContents';
import { usePackageChoice } from './usePackageChoice';

const { selectors } = Store.Sale;

export function PackageSelection({ route }: SalesScreenProps<'PackageSelection'>) {
  const { direction } = route.params;
  const packages = useSelector(selectors.selectedServicePackagesSelector(direction));
  const { choose, isLoading } = usePackageChoice(direction);
  useComparisonPopUp(packages.some(isPlus));

  return (
    <NextPackageSelection
      serviceInfos={useSelector(selectors.serviceInfosSelector(direction))}
      packagesInfos={packages}
      kelmPackageCms={useSelector(selectors.packKelmBlocCmsSelector)}
      kelmUfrMessage={useSelector(selectors.kelmMessageUfrSelector(direction))}
      isLoading={isLoading}
      onSelectPackage={choose}
    />
  );
}

function useComparisonPopUp(hasPlus: boolean) {
  const { navigate } = useModalNavigation();
  const canShow = useSelector(Store.UserFlags.selectors.canShowComparisonOfferModalSelector);

  useEffect(() => {
    if (canShow && hasPlus) navigate('ComparePackageModal');
  }, [canShow, hasPlus, navigate]);
}
