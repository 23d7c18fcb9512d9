/** "2026-05-01" */
export type Day = string;

/** "2026-05-01T07:04:00+02:00" */
export type Instant = string;

export type Direction = 'outbound' | 'inbound';

export type Family = 'NEXT' | 'PLUS' | 'KELM' | 'BENCH' | 'WHEEL'; // essential, comfort, classic speed, bench, wheelchair

export interface CmsBlock {
  name: string;
  title: string;
  content: string;
}

/** The error record that the back end sends when it refuses a request. */
export interface OperationalError {
  code: number;
  message: string;
  messageUser?: string;
  messageFront?: string;
}
