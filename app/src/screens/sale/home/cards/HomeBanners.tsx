import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { StatusBar } from '#app/design-system/headers/StatusBar';
import { Banner } from '#app/design-system/notices/Banner';
import styled, { activeTheme } from '#app/design-system/styling';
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
      {hasBanner ? <Rule /> : null}
    </>
  );
}

// The logo below has the colour of the banners, and would merge with them.
const Rule = styled.View`
  height: 2px;
  background-color: ${activeTheme.colors.common.white};
`;
