/** When each journey starts, whatever the machine's clock says: a Monday, before the first trains. */
export const START = '2026-05-04T05:30:00+02:00';

const [TODAY = ''] = START.split('T');

/** Noon of a day, counted from the day of the journeys. */
export const noon = (inDays: number) =>
  new Date(Date.parse(`${TODAY}T12:00Z`) + inDays * 86_400_000);
