import { useFocusEffect } from '@react-navigation/native';
import type { APITypes } from '@zenta/core';
import { useCallback } from 'react';
import { useTrackScreenViews } from '#app/tracking/screenViews';

export function useSeatMapScreenView(
  direction: APITypes.Direction,
  funnelType: 'sales' | 'afterSales',
) {
  const { logScreenViewsEvent } = useTrackScreenViews();

  useFocusEffect(
    useCallback(
      () =>
        logScreenViewsEvent({
          template: direction,
          funnel_type: funnelType,
          screen_class: `/${direction}-seatmap`,
          screen_name: `app - ${direction} seatmap`,
        }),
      [logScreenViewsEvent, direction, funnelType],
    ),
  );
}
