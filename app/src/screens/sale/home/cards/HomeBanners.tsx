import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import styled, { activeTheme } from '#app/design-system/styling';
import { StatusBar, Banner } from '#app/DesignSystem';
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
