import { Constants } from '@zenta/core';
import { useIntl } from '../../../intl';

/** What a search for "anywhere" has in the place of a destination. */
export function useAnywhereStation() {
  const { t } = useIntl();
  return { ...Constants.ANYWHERE_STATION, name: t('journeySearch.stationLists.searchAnywhere') };
}

export type AnywhereStation = ReturnType<typeof useAnywhereStation>;
