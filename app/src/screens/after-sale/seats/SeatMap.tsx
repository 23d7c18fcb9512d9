import { useIsFocused } from '@react-navigation/native';
import { type APITypes, settings, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { useSeatMapScreenView } from '#app/components/seats/useSeatMapScreenView';
import { useSeatMapSegment } from '#app/components/seats/useSeatMapSegment';
import { useSeatNotices } from '#app/components/seats/useSeatNotices';
import { useSeatSubmission } from '#app/components/seats/useSeatSubmission';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { useAfterSalesNavigation, useModalNavigation } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';

const { selectors } = Store.AfterSale;

export function SeatMap({ route: { params } }: AfterSalesScreenProps<'SeatMap'>) {
  const { direction, segmentIndex, isExchangeTunnel } = params;
  const afterSales = useAfterSalesNavigation();
  const modals = useModalNavigation();
  const { goToStepAfter } = usePathNavigation();
  const isFocused = useIsFocused();
  const isLoading = useSelector(selectors.bookingStatusSelector) === 'loading';
  const token = useSelector(selectors.tokenSelector)?.token ?? settings.SEAT_MAP_FALLBACK_TOKEN;
  const expiryTimestamp = useSelector(selectors.bookingExpiryTimestampSelector);
  const canSkip = useSelector(selectors.allowSeatMapSkipSelector(direction, segmentIndex));
  const heldSeatsPrice = useSelector(selectors.heldSeatsPriceSelector(direction, segmentIndex));

  const goOn = () =>
    goToStepAfter(`seat-map-${direction}-${segmentIndex ? 1 : 0}`, { isExchangeTunnel });
  const skip = canSkip ? goOn : undefined;
  const giveUp = (cause: APITypes.Cause) =>
    modals.navigate('ErrorModal', { cause, onClose: () => afterSales.navigate('Booking') });

  const segment = useSeatMapSegment(Store.AfterSale, direction, segmentIndex);
  const notices = useSeatNotices(Store.AfterSale, {
    direction,
    isAfterSale: true,
    isExchangeTunnel,
  });
  const submission = useSeatSubmission(Store.AfterSale, goOn, giveUp);
  useSeatMapScreenView(direction, 'afterSales');

  if (isLoading) return <CentredBallsLoader />;
  if (!isFocused) return null;

  return (
    <ScreenContents.SeatMap
      // One screen serves both trains of a journey.
      key={`${direction}-${segmentIndex}`}
      {...segment}
      {...notices}
      {...submission}
      token={token}
      expiryTimestamp={expiryTimestamp}
      heldSeatsPrice={heldSeatsPrice}
      handleSkip={skip}
      goOnWithoutMap={skip}
      handleEditSegment={index =>
        afterSales.navigate('SeatMap', { ...params, segmentIndex: index })
      }
    />
  );
}
