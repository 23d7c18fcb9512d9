import type { PushEventData } from '#app/phone/notifications/push.types';

export type EventData = Record<string, unknown> & {
  outboundOptions?: readonly string[];
  inboundOptions?: readonly string[];
};

// The campaigns are written in French: A is for "aller", R for "retour".
const attributeName = (key: string) =>
  key
    .replace(/[A-Z]/g, capital => `_${capital.toLowerCase()}`)
    .replace('outbound', 'A')
    .replace('inbound', 'R');

/** Options are sent as tags, everything else as attributes. */
export const toPushEventData = (data: EventData): PushEventData => ({
  attributes: Object.fromEntries(
    Object.entries(data)
      .filter(([key]) => !key.includes('Options'))
      .map(([key, value]) => [attributeName(key), value]),
  ),
  tags: [
    ...(data.outboundOptions ?? []).map(name => `A_${name}`),
    ...(data.inboundOptions ?? []).map(name => `R_${name}`),
  ],
});
