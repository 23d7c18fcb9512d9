import type { APITypes } from '@zenta/core';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { useFailureText } from './useFailureText';

/** Shown in a modal whose request has failed, and that can send it again. */
export function RequestFailed({ cause }: { cause: APITypes.Cause }) {
  return <BadgeText badgeType="error" marginTop="xs" label={useFailureText(cause)} />;
}
