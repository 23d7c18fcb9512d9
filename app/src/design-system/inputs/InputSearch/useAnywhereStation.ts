import { type APITypes, Constants } from '@zenta/core';
import { useIntl } from '#app/intl';

/** What a search for "anywhere" has in place of a destination. */
export function useAnywhereStation(): APITypes.StationRecord {
  const { t } = useIntl();
  const name = t('journeySearch.stationLists.searchAnywhere');
  return { ...Constants.ANYWHERE_STATION, name, synonyms: [], topDestination: [] };
}

export type AnywhereStation = ReturnType<typeof useAnywhereStation>;
