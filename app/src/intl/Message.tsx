import type { i18nTypes } from '@zenta/core';
import { useIntl } from './intl-context';

/** A translated text by its key, for use inside a `Text`. */
export function Message({ id }: { id: i18nTypes.TextKey }): string {
  return useIntl().t(id);
}
