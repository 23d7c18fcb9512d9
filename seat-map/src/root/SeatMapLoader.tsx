import { loadSeatMap } from '../api/loadSeatMap';
import { getSeatMapRequest } from '../api/requests';
import type { SeatMapProps } from './props';
import { SeatMapProvider } from './SeatMapProvider';
import { useQuery } from './useQuery';

const REFRESH_MS = 30_000;

/** The package's root: loads the map of one train, and keeps it fresh while it is mounted. */
export function SeatMapLoader({ loader, renderFailure, ...props }: SeatMapProps) {
  const { bookingNumber, afterSale } = props.parameters;
  const { data, isFetching, refetch } = useQuery(
    ['getSeatMap', bookingNumber, afterSale, getSeatMapRequest(props.parameters)],
    props.API.token,
    () => loadSeatMap(props.API, props.parameters),
    REFRESH_MS,
  );

  if (data) return <SeatMapProvider {...props} data={data} refresh={refetch} />;
  return isFetching ? loader : renderFailure?.(refetch);
}
