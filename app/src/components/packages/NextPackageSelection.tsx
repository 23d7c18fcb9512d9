import type { APITypes } from '@zenta/core';
import type { ComponentProps } from 'react';
import { AfterSaleCancelLink } from '#app/components/after-sale/AfterSaleCancelLink';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { JourneyRecap } from '#app/components/journey/JourneyRecap';
import { useDeparted } from '#app/components/journey/useDeparted';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useGreyNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { Link } from '#app/design-system/links/Link';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { useModalNavigation } from '#app/design-system/navigation';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Dividers } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { BenchPackageCard } from './cards/BenchPackageCard';
import { CompactPackageCard } from './cards/CompactPackageCard';
import { MainPackageCard } from './cards/MainPackageCard';
import { ExchangeConditionsLink } from './ExchangeConditionsLink';
import { KelmPackageBanner } from './KelmPackageBanner';
import { type KelmUfrMessage, KelmUfrMessageCard } from './KelmUfrMessageCard';
import { hasMainCard, packagesModel, type TrainOfJourney } from './packagesModel';

type Props = {
  serviceInfos?: ComponentProps<typeof JourneyRecap>['serviceInfos'] & {
    segments?: readonly TrainOfJourney[];
  };
  packagesInfos?: readonly APITypes.Package[];
  onSelectPackage(selected: APITypes.Package): void;
  /** HTML for the banner of a classic-speed train. */
  kelmPackageCms?: string;
  /** Shown in place of the packages. */
  kelmUfrMessage?: KelmUfrMessage;
  isLoading?: boolean;
  isAfterSale?: boolean;
  expiryTimestamp?: string | null;
  isBookingZentaPlusOrSeatMapSelected?: boolean;
  isOpenday?: boolean;
};

export function NextPackageSelection(props: Props) {
  const { serviceInfos, packagesInfos = [], kelmPackageCms, kelmUfrMessage } = props;
  const { t } = useIntl();
  const { navigate } = useModalNavigation();
  const hasLeft = useDeparted(serviceInfos ? [serviceInfos] : []).length > 0;
  useGreyNavigationBarColor();

  if (props.isLoading) return <CentredBallsLoader />;

  const model = packagesModel(packagesInfos, props);
  const explainBench = () => navigate('AisleSeatInfoModal');

  const cardOf = (offer: APITypes.Package, index: number) => {
    const card = { packageInfo: offer, onSelectPackage: props.onSelectPackage };
    if (model.isBenchLayout)
      return (
        <BenchPackageCard
          key={index}
          {...card}
          segments={serviceInfos?.segments ?? []}
          displayAisleSeatInfoModal={explainBench}
        />
      );
    const Card = hasMainCard(offer) ? MainPackageCard : CompactPackageCard;
    return <Card key={index} {...card} />;
  };

  const offers = kelmUfrMessage ? (
    <KelmUfrMessageCard kelmUfrMessage={kelmUfrMessage} />
  ) : (
    packagesInfos.map(cardOf)
  );

  return (
    <ScrollableContainer>
      <AfterSaleCountdown marginTop="xs" expiryTimestamp={props.expiryTimestamp} />
      <Page>
        {serviceInfos ? <JourneyRecap serviceInfos={serviceInfos} /> : null}
        <Dividers.Horizontal />
        {model.hasClassicSpeedBanner && kelmPackageCms ? (
          <KelmPackageBanner
            description={kelmPackageCms}
            displayCompareKelmModal={() => navigate('CompareKelmZentaClassic')}
          />
        ) : null}
        {model.hasOptionsLostNotice ? (
          <BadgeText size="s" label={t('packageSelection.optionsCanBeLostDesc')} />
        ) : null}
        <SectionHeader
          title={t(kelmUfrMessage ? 'packageSelection.wheelChairTitle' : 'packageSelection.title')}
          containerStyle={NO_MARGIN}
        />
        {model.hasComparisonLink ? (
          <Link centered onPress={() => navigate('ComparePackageModal')}>
            {t('common.modal.comparePackage.title')}
          </Link>
        ) : null}
        {model.isBenchLayout ? (
          <Link centered onPress={explainBench}>
            {t('packageSelection.benchDescriptionLink')}
          </Link>
        ) : null}
        <Cards>
          {hasLeft ? (
            <BadgeText badgeType="error" size="s" label={t('common.departedTrain')} />
          ) : (
            offers
          )}
        </Cards>
        {props.isOpenday ? null : <ExchangeConditionsLink />}
        {props.isAfterSale ? <AfterSaleCancelLink /> : null}
      </Page>
    </ScrollableContainer>
  );
}

const NO_MARGIN = { marginBottom: 0 };

const Page = styled.View`
  gap: ${activeTheme.spaces.xs}px;
  padding: ${activeTheme.spaces.xs}px;
  padding-bottom: ${activeTheme.spaces.m}px;
`;

const Cards = styled.View`
  gap: ${activeTheme.spaces.s}px;
  margin-vertical: ${activeTheme.spaces.xxs}px;
`;
