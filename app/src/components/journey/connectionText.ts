import type { i18nTypes } from '@zenta/core';

/** "1 connection", "2 connections". Nothing for a direct train. */
export function connectionText(t: i18nTypes.Translate, segments: readonly unknown[] = []) {
  const connections = segments.length - 1;
  if (connections < 1) return undefined;
  return t('journeyResults.connection', { count: connections, connections });
}
