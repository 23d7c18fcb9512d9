import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { StatusBar } from '../../../../design-system/headers/StatusBar';
import { Banner } from '../../../../design-system/notices/Banner';
import { CountdownBanner } from './CountdownBanner';

const { selectors } = Store.Sale;

export function HomeBanners() {
  const { infoBanner, countdownBanner } = useSelector(selectors.bannersDataSelector);
  const hasBanner = useSelector(selectors.hasSomeBannersSelector);

  return (
    <>
      <StatusBar color={hasBanner ? 'secondary' : 'main'} />
      {countdownBanner ? <CountdownBanner {...countdownBanner} /> : null}
      {infoBanner ? <Banner html={infoBanner} /> : null}
    </>
  );
}
