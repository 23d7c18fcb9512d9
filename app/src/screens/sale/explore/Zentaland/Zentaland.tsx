import { type SaleTypes, Store, Utils } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useCause } from '#app/components/failures/useCause';
import { fetchZentalandFor } from '#app/components/search/zentalandSearch';
import {
  useEffectOnChange,
  useModalNavigation,
  useSalesNavigation,
  useWhileInFront,
} from '#app/Hooks';
import { ZentalandMapView } from './ZentalandMapView';

const { actions, selectors } = Store.Sale;
const { futureDateOrToday } = Utils.date;

/** The map of prices from one origin to everywhere. */
export function Zentaland() {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const data = useSelector(selectors.zentalandEnabledLinesAndStationsSelector);
  const request = useSelector(selectors.zentalandRequestParamsSelector);
  const filters = useSelector(selectors.zentalandFilterSelector);
  const status = useSelector(selectors.zentalandStatusSelector);

  const cause = useCause(selectors.zentalandErrorSelector);
  const showError = useWhileInFront()(() => modals.navigate('ErrorModal', { cause }));
  useEffectOnChange(status, () => {
    if (status === 'error') showError();
  });

  if (!request) return null;

  /** On the days of the price shown, unless they have passed since. */
  const searchTrains = ({ station, outboundDate, inboundDate }: SaleTypes.StationPrice) => {
    const { inboundDate: _, ...criteria } = request;
    const params = {
      ...criteria,
      destination: station,
      outboundDate: futureDateOrToday(outboundDate),
      ...(inboundDate && { inboundDate: futureDateOrToday(inboundDate) }),
    };

    dispatch(actions.resetSale());
    sales.navigate('SearchResults', {
      direction: 'outbound',
      trackingSubKey: 'outbound',
      isCalendarView: false,
    });
    // The results report a failure themselves.
    dispatch(actions.fetchJourneys({ params, saveInHistory: false }));
  };

  return (
    <ZentalandMapView
      data={data}
      isLoading={status === 'loading'}
      cause={cause}
      filters={filters}
      params={request}
      onFiltersChange={change => dispatch(actions.setZentalandFilters(change))}
      onJourneySearch={searchTrains}
      onUpdateSearch={search => dispatch(fetchZentalandFor(search))}
    />
  );
}
