import type { APITypes } from '@zenta/core';
import { touch } from '../bookings/booking';
import type { BackEnd } from '../frame/backEnd';
import { ruleOf, type Fault } from '../frame/faults';
import type { Language } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { inSeconds, type World } from '../frame/world';
import { withChanges, type Settings } from '../settings';

/** How to move the expiry of everything of one kind. */
export const ENDS = {
  public({ state }: World, end: number) {
    for (const grant of state.grants.values()) if (grant.kind === 'public') grant.end = end;
  },
  booking({ state }: World, end: number) {
    for (const grant of state.grants.values()) if ('owner' in grant) grant.end = end;
  },
  customer({ state }: World, end: number) {
    for (const session of state.sessions) session.accessEnd = session.refreshEnd = end;
  },
  hold({ state }: World, end: number) {
    for (const booking of state.bookings.values()) {
      if (booking.holdEnd) booking.holdEnd = end;
      if (booking.change) booking.change.end = end;
    }
  },
};

export type Controls = ReturnType<typeof createControls>;

/** What a test calls directly, and a person through "/standin/". */
export const createControls = (backEnd: BackEnd) => ({
  now: () => backEnd.now(),
  reset: () => backEnd.reset(),
  passMinutes: (minutes: number) => backEnd.passMinutes(minutes),

  play(fault: Fault) {
    backEnd.faults.push(ruleOf(fault));
  },
  faults: () => backEnd.faults,
  clearFaults() {
    backEnd.faults = [];
  },
  setOffline(on: boolean) {
    backEnd.isOffline = on;
  },

  settings: () => backEnd.settings,
  changeSettings(changes: Partial<Settings>) {
    backEnd.settings = withChanges(backEnd.settings, changes);
    return backEnd.settings;
  },

  expire(what: keyof typeof ENDS, seconds = 0) {
    backEnd.change(world => ENDS[what](world, inSeconds(world, seconds)));
  },
  /** Cancels the booking's first train. The app offers a refund only after such a disruption. */
  cancelTrain(bookingNumber: string) {
    backEnd.change(world => {
      const booking = world.state.bookings.get(bookingNumber) ?? refuse(404, 'Unknown booking');
      booking.disruption = 'refund';
      touch(world, booking);
    });
  },
  setContent(language: Language, block: APITypes.CmsBlock) {
    backEnd.change(({ state }) => state.content.set(`${language} ${block.name}`, block));
  },

  /** What the back end has taken for a booking, in euros. */
  takings(bookingNumber: string) {
    const { bookings } = backEnd.open().state;
    const { isFirm, paid, redeemed } =
      bookings.get(bookingNumber) ?? refuse(404, 'Unknown booking');
    return { isFirm, paid, redeemed };
  },
  /** Oldest first. */
  log: () => [...backEnd.log],
  /** Newest first. */
  mails: () => backEnd.open().state.mails,
  /** A copy, to look at. */
  state: () => backEnd.open().state,
});
