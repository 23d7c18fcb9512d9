import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { settings, Store } from '@zenta/core';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { SeatMapLoading } from '#app/components/seats/SeatMapLoading';
import { nextSeatMap } from '#app/components/seats/seatMapSteps';
import { useSeatMapScreenView } from '#app/components/seats/useSeatMapScreenView';
import { useSeatMapSegment } from '#app/components/seats/useSeatMapSegment';
import { useSeatNotices } from '#app/components/seats/useSeatNotices';
import { useSalesNavigation } from '#app/Hooks';
import type { SalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useSeatChoice } from './useSeatChoice';

export function SeatMap({ route: { params } }: SalesScreenProps<'SeatMap'>) {
  const { direction, segmentIndex } = params;
  const sales = useSalesNavigation();
  const seatMaps = useSelector(Store.Sale.selectors.isSeatMapEnabledSelector);
  const goOn = () => sales.navigate(...(nextSeatMap(seatMaps, params) ?? ['CartSummary', {}]));

  const segment = useSeatMapSegment(Store.Sale, direction, segmentIndex);
  const notices = useSeatNotices(Store.Sale, { direction, isAfterSale: false });
  const token = useTokenWhileFocused();
  const editSegment = (index: number) =>
    sales.navigate('SeatMap', { ...params, segmentIndex: index });
  const choice = useSeatChoice({ params, token, language: segment.language, goOn, editSegment });
  const isFocused = useIsFocused();
  useSeatMapScreenView(direction, 'sales');

  // While another screen covers it, the map is unmounted and stops refreshing.
  if (!isFocused) return null;
  if (!token) return <SeatMapLoading onSkip={goOn} />;

  return (
    <ScreenContents.SeatMap
      {...segment}
      {...notices}
      {...choice}
      token={token}
      goOnWithoutMap={goOn}
      handleEditSegment={editSegment}
    />
  );
}

/** The seat map cannot renew a token, so it gets a valid one each time that it opens. */
function useTokenWhileFocused() {
  const dispatch = useDispatch();
  const stored = useSelector(Store.APIAuth.selectors.dataSelector);
  const [isReady, setIsReady] = useState(false);

  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      dispatch(Store.APIAuth.actions.renewIfExpired(() => setIsReady(isFocused)));
      return () => setIsReady((isFocused = false));
    }, [dispatch]),
  );

  return isReady ? (stored?.token ?? settings.SEAT_MAP_FALLBACK_TOKEN) : undefined;
}
