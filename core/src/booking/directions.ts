import type { Direction } from '#core/api/records';

export const DIRECTIONS = ['outbound', 'inbound'] as const;

export const byDirection = <Value>(valueOf: (direction: Direction) => Value) => ({
  outbound: valueOf('outbound'),
  inbound: valueOf('inbound'),
});
