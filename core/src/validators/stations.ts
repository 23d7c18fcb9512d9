import { fieldsOf } from './conversions';
import { ErrorKeys } from './errorKeys';
import type { FieldRule, RecordRule, TextRule } from './rule';

const NOT_CONNECTED = 'destinationNotConnected';

export const stationRule: RecordRule = { type: 'record', required: ErrorKeys.REQUIRED };

/** A station that trains reach from the sibling `origin`, or one of the codes `alsoAllowed`. */
export const destinationRule =
  (required: string, alsoAllowed: string[] = []): FieldRule =>
  ({ parent: { origin } }) => ({
    type: 'record',
    required,
    fields: {
      UICStationCode:
        origin === undefined ? { type: 'text', allow: [''] } : codeRule(origin, alsoAllowed),
    },
  });

function codeRule(origin: unknown, allow: string[]): TextRule {
  const { connectedStations } = fieldsOf(origin);
  const codes = Array.isArray(connectedStations) ? connectedStations : [];
  return { type: 'text', allow, only: [codes, NOT_CONNECTED], empty: NOT_CONNECTED };
}
