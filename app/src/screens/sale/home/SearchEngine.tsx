import { useRoute } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { type ComponentType, useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { TrainHeader } from '#app/components/account/TrainHeader';
import { FailureNotice } from '#app/components/failures/FailureNotice';
import { useBookingsRefresh } from '#app/components/bookings/useBookingsRefresh';
import { MissingData } from '#app/components/failures/MissingData';
import { JourneySearchForm } from '#app/components/search/JourneySearchForm';
import { CropedZentaLogo } from '#app/design-system/headers/CropedZentaLogo';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { RootTabsScreenProps } from '#app/routes';
import { ActuHomePageBlock } from './cards/ActuHomePageBlock';
import { FavouriteJourneysStrip } from './cards/FavouriteJourneysStrip';
import { HomeBanners } from './cards/HomeBanners';
import type { NextDepartureCardProps } from './next-departure/NextDepartureCard';
import { useFavouriteJourneys } from './useFavouriteJourneys';
import { useHomeForm } from './useHomeForm';
import { useNextTrip, useResaleOffer } from './useNextTrip';
import { useNotificationBell } from './useNotificationBell';
import { useScrollToForm } from './useScrollToForm';

type Props = {
  /** Its code is not needed at startup, so the navigation loads it with the later screens. */
  NextDepartureCard: ComponentType<NextDepartureCardProps>;
};

export function SearchEngine({ NextDepartureCard }: Props) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;
  const page = useRef<NativeScrollView>(null);
  const scrollToForm = () => page.current?.scrollTo({ y: 0, animated: true });
  useBookingsRefresh();
  useWhiteNavigationBarColor();

  return (
    <Page>
      <HomeBanners />
      <Logo />
      <ScrollView ref={page} alwaysBounceVertical={false} backgroundBounceTopColor={primary.main}>
        <TrainHeader noStatusBar noLogo title={t('common.findYourNextTrip')} />
        <BandBehindForm />
        <Cards>
          <Form scrollToForm={scrollToForm} />
          <News />
          <NextTrip Card={NextDepartureCard} />
          <Favourites onPress={scrollToForm} />
        </Cards>
      </ScrollView>
    </Page>
  );
}

// Each of these reads what it shows, so that a change renders that part of the page alone.

const Logo = () => <CropedZentaLogo isAccessible isHomePage {...useNotificationBell()} />;

function Form({ scrollToForm }: { scrollToForm(): void }) {
  const { params } = useRoute<RootTabsScreenProps<'SearchEngine'>['route']>();
  const { t } = useIntl();
  const areStationsMissing = useSelector(Store.Stations.selectors.areStationsMissingSelector);
  const { form, isLinkUnsearched } = useHomeForm(params);
  useScrollToForm(scrollToForm, params);

  return (
    <>
      {areStationsMissing ? (
        <MissingData name="stations" />
      ) : isLinkUnsearched ? (
        <FailureNotice text={t('journeySearch.linkNotSearched')} />
      ) : null}
      <JourneySearchForm shouldShowSearchHistory shouldShowSearchAnywhere {...form} />
    </>
  );
}

function News() {
  const news = useSelector(Store.Sale.selectors.actuHomePageBlockSelector);
  return <ActuHomePageBlock cmsActuHomePageData={news} {...useResaleOffer()} />;
}

function NextTrip({ Card }: { Card: Props['NextDepartureCard'] }) {
  const trip = useNextTrip();
  return trip ? (
    <TripPlace>
      <Card {...trip} />
    </TripPlace>
  ) : null;
}

function Favourites({ onPress }: { onPress(): void }) {
  const favourites = useFavouriteJourneys();
  return favourites ? <FavouriteJourneysStrip {...favourites} onPress={onPress} /> : null;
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
