import { type APITypes, type GeolocationTypes, Store } from '@zenta/core';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useIntl } from '#app/intl';
import { location } from '#app/phone/device/location';
import { POSITION_TIMEOUT } from '#app/phone/device/location.types';
import type { StationSelectParams } from '#app/routes';

const { nearbyOriginStationsSelector, nearbyDestinationStationsSelector } =
  Store.Stations.selectors;

const POSITION_OPTIONS = { timeout: 10_000, maximumAge: 0, highAccuracy: false } as const;

export function useNearbyStations(
  type: StationSelectParams['type'],
  originStation?: APITypes.StationRecord,
) {
  const texts = 'journeySearch.stationLists.geolocation';
  const { t } = useIntl();
  const [position, setPosition] = useState<GeolocationTypes.Position>();
  const [permissionError, setPermissionError] = useState(false);

  const nearby = useSelector(
    useMemo(
      () =>
        type === 'origin'
          ? nearbyOriginStationsSelector(position)
          : nearbyDestinationStationsSelector(position, originStation),
      [type, position, originStation],
    ),
  );

  const nearbyStationsData = useMemo(
    () => nearby.map(({ station, distance }) => ({ ...station, distance })),
    [nearby],
  );

  const readPosition = () =>
    location
      .position(POSITION_OPTIONS)
      .then(setPosition, (failure?: { code?: unknown }) =>
        setPermissionError(failure?.code !== POSITION_TIMEOUT),
      );

  function getCurrentPosition() {
    setPermissionError(false);
    location.requestPermission().then(
      isGranted => (isGranted ? readPosition() : setPermissionError(true)),
      failure => console.warn('The location permission could not be asked for', failure),
    );
  }

  function getErrorMessage() {
    if (permissionError) return t(`${texts}.permissionError`);
    if (!position || nearbyStationsData.length > 0) return undefined;
    return type === 'origin'
      ? t(`${texts}.noStationsAround`)
      : t(`${texts}.noStationsAroundForOrigin`, { station: originStation?.name ?? '' });
  }

  return { getCurrentPosition, nearbyStationsData, getErrorMessage };
}
