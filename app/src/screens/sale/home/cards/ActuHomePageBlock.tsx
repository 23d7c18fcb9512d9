import type { CmsTypes } from '@zenta/core';
import { useState } from 'react';
import { CardPicture, PICTURE_WIDTH } from '#app/components/tiles/IllustratedCard';
import { Link } from '#app/design-system/links/Link';
import { Image } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { ActuHomePageCardLayout } from './ActuHomePageCardLayout';

type News = CmsTypes.ActuHomePageBlock;

type Props = {
  cmsActuHomePageData?: News;
  canShowNextDepartureResaleBanner?: boolean;
  travelPressHandler(): void;
};

/** The operator's news, or else the offer to resell the next trip. Once closed it stays hidden. */
export function ActuHomePageBlock({ cmsActuHomePageData: news, ...resale }: Props) {
  const [isVisible, setIsVisible] = useState(true);
  const hide = () => setIsVisible(false);

  if (!isVisible) return null;
  if (news) return <CmsActuHomePageCard cmsData={news} onClose={hide} />;
  if (!resale.canShowNextDepartureResaleBanner) return null;
  return (
    <ResalePromotionActuHomePageCard onTravelPress={resale.travelPressHandler} onClose={hide} />
  );
}

function CmsActuHomePageCard({ cmsData, onClose }: { cmsData: News; onClose(): void }) {
  const { imgUrl, title, content, linkLabel, linkUrl, backgroundTheme } = cmsData;

  return (
    <ActuHomePageCardLayout
      testID="cmsActuHomePageCard"
      title={title}
      content={content}
      backgroundTheme={backgroundTheme}
      image={<CardPicture address={imgUrl} />}
      bottom={
        <Link hideZentaHeader size="s" href={linkUrl} webviewTitle={title}>
          {linkLabel}
        </Link>
      }
      onClose={onClose}
    />
  );
}

function ResalePromotionActuHomePageCard(props: { onTravelPress(): void; onClose(): void }) {
  const { title, content, linkLabel } = useIntl().t('actuHome.resalePromotion');

  return (
    <ActuHomePageCardLayout
      title={title}
      content={content}
      backgroundTheme="primary"
      image={
        <Image
          name="illuChefdebord"
          accessibilityLabel="illuChefdebord"
          width={PICTURE_WIDTH}
          height={90}
        />
      }
      bottom={
        <Link size="s" onPress={() => props.onTravelPress()}>
          {linkLabel}
        </Link>
      }
      onClose={props.onClose}
    />
  );
}
