import { useRoute } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { type ComponentType, useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { TrainHeader } from '#app/components/account/TrainHeader';
import { JourneySearchForm } from '#app/components/search/JourneySearchForm';
import { CropedZentaLogo } from '#app/design-system/headers/CropedZentaLogo';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useWhiteNavigationBarColor } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { RootTabsScreenProps } from '#app/routes';
import { ActuHomePageBlock } from './cards/ActuHomePageBlock';
import { FavouriteJourneysStrip } from './cards/FavouriteJourneysStrip';
import { HomeBanners } from './cards/HomeBanners';
import { HomeNotice } from './HomeNotice';
import type { NextDepartureCardProps } from './next-departure/NextDepartureCard';
import { useBookingsRefresh } from './useBookingsRefresh';
import { useFavouriteJourneys } from './useFavouriteJourneys';
import { useHomeForm } from './useHomeForm';
import { useNextTrip } from './useNextTrip';
import { useNotificationBell } from './useNotificationBell';
import { useReferenceData } from './useReferenceData';
import { useScrollToForm } from './useScrollToForm';
import { useServerErrorPage } from './useServerErrorPage';

type Props = {
  /** Its code is not needed at startup, so the navigation loads it with the later screens. */
  NextDepartureCard: ComponentType<NextDepartureCardProps>;
};

const { selectors } = Store.Sale;

export function SearchEngine({ NextDepartureCard }: Props) {
  const { params } = useRoute<RootTabsScreenProps<'SearchEngine'>['route']>();
  const { t } = useIntl();
  const { primary } = useTheme().colors;
  const page = useRef<NativeScrollView>(null);
  const stations = useReferenceData();
  const scrollToForm = useScrollToForm(page, params);
  const { nextTrip, ...resale } = useNextTrip();
  useServerErrorPage();
  const { form, isLinkUnsearched } = useHomeForm(params);
  useBookingsRefresh();
  const bell = useNotificationBell();
  const news = useSelector(selectors.actuHomePageBlockSelector);
  const favourites = useFavouriteJourneys();
  useWhiteNavigationBarColor();

  return (
    <Page>
      <HomeBanners />
      <CropedZentaLogo isAccessible isHomePage {...bell} />
      <ScrollView ref={page} alwaysBounceVertical={false} backgroundBounceTopColor={primary.main}>
        <TrainHeader noStatusBar noLogo title={t('common.findYourNextTrip')} />
        <BandBehindForm />
        <Cards>
          {stations.areMissing ? (
            <HomeNotice text={t('common.modal.networkError.message')} onRefresh={stations.reload} />
          ) : isLinkUnsearched ? (
            <HomeNotice text={t('journeySearch.linkNotSearched')} />
          ) : null}
          <JourneySearchForm shouldShowSearchHistory shouldShowSearchAnywhere {...form} />
          <ActuHomePageBlock cmsActuHomePageData={news} {...resale} />
          {nextTrip ? (
            <TripPlace>
              <NextDepartureCard {...nextTrip} />
            </TripPlace>
          ) : null}
          {favourites ? <FavouriteJourneysStrip {...favourites} onPress={scrollToForm} /> : null}
        </Cards>
      </ScrollView>
    </Page>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.grey.background};
`;

const BAND_HEIGHT = 56;

const BandBehindForm = styled.View`
  height: ${BAND_HEIGHT}px;
  margin-bottom: ${-BAND_HEIGHT}px;
  border-bottom-left-radius: 24px;
  border-bottom-right-radius: 24px;
  background-color: ${activeTheme.colors.primary.main};
`;

const Cards = styled.View`
  gap: ${activeTheme.spaces.s}px;
  padding: 0 ${activeTheme.spaces.xs}px ${activeTheme.spaces.m}px;
`;

// Reserves room while the card's code loads, and for the error shown if it cannot.
const TripPlace = styled.View`
  min-height: 300px;
`;
