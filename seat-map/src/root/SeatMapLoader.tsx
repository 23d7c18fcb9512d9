import { createSeatMapApi } from '../api/client';
import { getSeatMapRequest } from '../api/requests';
import { normalizeSeatMap } from '../data/normalizeSeatMap';
import type { SeatMapProps } from './props';
import { SeatMapProvider } from './SeatMapProvider';
import { useQuery } from './useQuery';

const REFRESH_MS = 30_000;

/** The package's root: loads the map of one train, and keeps it fresh while it is mounted. */
export function SeatMapLoader({ loader, renderFailure, ...props }: SeatMapProps) {
  const { bookingNumber, afterSale, isOneFloorCarriage, language: lang } = props.parameters;
  const body = getSeatMapRequest(props.parameters);

  const load = async () => {
    const api = createSeatMapApi({ ...props.API, lang });
    const response = await api.getSeatMap(body, bookingNumber, afterSale);
    return normalizeSeatMap(response.data, isOneFloorCarriage);
  };
  const { data, isFetching, refetch } = useQuery(
    ['getSeatMap', bookingNumber, afterSale, body],
    props.API.token,
    load,
    REFRESH_MS,
  );

  if (data) return <SeatMapProvider {...props} data={data} refresh={refetch} />;
  return isFetching ? loader : renderFailure?.(refetch);
}
