import { settings } from '@zenta/core';
import { useMemo } from 'react';
import { useIntl } from '#app/intl';

export type TrackingContext = { country?: string; language?: string; environment?: string };

export function useTrackingContext() {
  const { country = '', shortLocale: language = '' } = useIntl();

  return useMemo(
    () => ({ country: country === 'US' ? 'GB' : country, language, environment: settings.ENV }),
    [country, language],
  );
}
