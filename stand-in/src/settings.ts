import { settings as app } from '@zenta/core';
import { integer, listOf, matching, oneOf, optional, record } from './frame/input';
import { OPTIONAL_FIELDS } from './frame/optionalFields';

export const defaultSettings = () => ({
  appOrigins: ['http://localhost:8081'],
  deepLinkDomain: app.DEEP_LINKING_DOMAIN,
  holdSeconds: 900,
  afterSaleHoldSeconds: 900,
  publicTokenSeconds: 3600,
  bookingTokenSeconds: 1800,
  bookingRefreshSeconds: 7200,
  customerTokenSeconds: 1200,
  customerRefreshSeconds: 3600,
  rememberedRefreshSeconds: 30 * 86_400,
  cardTokenSeconds: 600,
  latencyMs: 150,
  highSpeedDays: 270,
  classicDays: 40,
  seed: 1,
  optionalFields: 'sent' as (typeof OPTIONAL_FIELDS)[number],
});

export type Settings = ReturnType<typeof defaultSettings>;

const YEAR_SECONDS = 366 * 86_400;
// The app treats a token as expired 30 s early, so a shorter lifetime would be useless.
const lifetime = optional(integer(60, YEAR_SECONDS));
const hold = optional(integer(1, YEAR_SECONDS));
const days = optional(integer(0, 3660));

const readChanges = record({
  appOrigins: optional(
    listOf(matching(/^https?:\/\/[\w.:[\]-]+$/, 'an origin, as "http://localhost:8081"')),
  ),
  deepLinkDomain: optional(matching(/^[a-z\d-]+(\.[a-z\d-]+)*$/i, 'a domain')),
  holdSeconds: hold,
  afterSaleHoldSeconds: hold,
  publicTokenSeconds: lifetime,
  bookingTokenSeconds: lifetime,
  bookingRefreshSeconds: lifetime,
  customerTokenSeconds: lifetime,
  customerRefreshSeconds: lifetime,
  rememberedRefreshSeconds: lifetime,
  cardTokenSeconds: lifetime,
  latencyMs: optional(integer(0, 600_000)),
  highSpeedDays: days,
  classicDays: days,
  seed: optional(integer()),
  optionalFields: optional(oneOf(...OPTIONAL_FIELDS)),
} satisfies Record<keyof Settings, unknown>);

export const withChanges = (settings: Settings, changes: unknown): Settings =>
  Object.assign({ ...settings }, readChanges(changes, 'settings'));
