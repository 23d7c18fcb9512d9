import { isSlow, PLAYS, type FaultRule } from '../../frame/faults';
import { html } from '../../pages/html';
import type { Settings } from '../../settings';
import { ENDS } from '../controls';
import { badge, button, code, control, input, live, quiet, select, table } from './parts';

export const connectionSwitch = (isOffline: boolean) =>
  live('offline', [
    isOffline ? badge('offline', 'bad') : badge('online', 'good'),
    button('POST offline', isOffline ? 'Go online' : 'Go offline', { on: !isOffline }),
  ]);

export const faults = (rules: FaultRule[]) => [
  control(
    'POST faults',
    'Add fault',
    input('match.path', 'Path, * for anything', '*/journeysearch'),
    select('play', 'Play', PLAYS),
    input('ms', 'Delay, ms', 3000),
    input('status', 'Status', 500),
    input('times', 'Times, 0 for always', 1),
    input('skip', 'Let pass first', 0),
  ),
  live('faults', [
    table(['Path', 'Play', 'Used'], rules.map(faultRow), 'No fault is being played.'),
    rules.length > 0 && button('DELETE faults', 'Remove all faults'),
  ]),
];

const faultRow = (rule: FaultRule) => {
  const { match, play, ms, status, uses, times } = rule;
  return [
    html`${quiet(match.method)} ${code(match.path)}`,
    html`${play} ${isSlow(rule) && `${ms} ms`} ${play === 'status' && status}`,
    times ? `${uses} of ${times}` : `${uses}, without end`,
  ];
};

export const expiry = () => [
  control(
    'POST expire',
    'Move the end',
    select('what', 'All tokens or holds of the kind', Object.keys(ENDS)),
    input('inSeconds', 'End in, seconds', 0),
  ),
  button('POST forget-session', "Forget this browser's customer", { all: true }),
];

export const disruption = () =>
  control(
    'POST cancel-train',
    'Cancel its first train',
    input('bookingNumber', 'Booking', 'ONEWAY'),
  );

export const content = () =>
  control(
    'POST content',
    'Replace the block',
    input('name', 'Block', 'INFO_BANNER'),
    select('language', 'Language', ['fr-FR', 'en-GB']),
    input('title', 'Title', ''),
    input('content', 'Content', '<p>Trafic perturbé ce matin.</p>'),
  );

const LABELS: Record<keyof Settings, string> = {
  latencyMs: 'Latency, ms',
  seed: 'Seed',
  holdSeconds: 'Hold of a sale, s',
  afterSaleHoldSeconds: 'Hold of a change, s',
  highSpeedDays: 'High speed on sale, days',
  classicDays: 'Classic speed on sale, days',
  publicTokenSeconds: 'Public token, s',
  cardTokenSeconds: 'Card token, s',
  bookingTokenSeconds: 'Booking token, s',
  bookingRefreshSeconds: 'Booking refresh, s',
  customerTokenSeconds: 'Customer token, s',
  customerRefreshSeconds: 'Customer refresh, s',
  rememberedRefreshSeconds: 'Remembered refresh, s',
  deepLinkDomain: 'Domain of links',
  appOrigins: 'Origins of the app',
  optionalFields: 'Optional fields: sent, null or absent',
};

export function settingsForm(settings: Settings) {
  const values = new Map(Object.entries(settings));
  const fields = Object.entries(LABELS).map(([name, label]) => {
    const value = values.get(name) ?? '';
    return Array.isArray(value)
      ? input(name, label, value.join(' '), 'list')
      : input(name, label, value);
  });
  return control('POST settings', 'Save settings', ...fields);
}
