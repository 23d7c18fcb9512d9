import { defaultSettings, withChanges, type Settings } from '../settings';
import { passTime, seededState, type State } from '../state';
import type { Letter } from './bearers';
import { copy } from './copy';
import type { Fault, FaultRule } from './faults';
import type { Client } from './routing';
import type { World } from './world';

export type Options = Partial<Settings> & { clock?: () => Date };

/** Never a body, a token, a cookie, an e-mail or a query. */
export interface LogEntry {
  method: string;
  /** With its placeholders: "/Sale/{bookingNumber}/confirm". */
  path: string;
  client: Client;
  /** Null while there is no response, and when there never was one. */
  status: number | null;
  bearer: Letter;
  fault?: Fault['play'] | 'offline';
}

const LOG_LENGTH = 1000;

/** All that the server remembers between two requests. */
export class BackEnd {
  settings: Settings;
  faults: FaultRule[] = [];
  log: LogEntry[] = [];
  isOffline = false;
  /** How far a test has moved the clock. */
  private passedMs = 0;
  private state: State;
  private readonly clock: () => Date;
  private readonly firstSettings: Settings;

  constructor({ clock = () => new Date(), ...changes }: Options) {
    this.clock = clock;
    this.settings = this.firstSettings = withChanges(defaultSettings(), changes);
    this.state = seededState(this.settings, this.now());
  }

  now() {
    return this.clock().getTime() + this.passedMs;
  }

  passMinutes(minutes: number) {
    this.passedMs += minutes * 60_000;
  }

  reset() {
    this.settings = this.firstSettings;
    this.faults = [];
    this.log = [];
    this.isOffline = false;
    this.passedMs = 0;
    this.state = seededState(this.settings, this.now(), this.state.invented);
  }

  /** A working copy of the world. Its changes are lost unless it is passed to `keep`. */
  open(): World {
    const world = { state: this.state, settings: this.settings, now: this.now() };
    // Applied to the real state: a mail sent by elapsed time stays sent, even if the request fails.
    passTime(world);
    return { ...world, state: copy(world.state) };
  }

  /** Do not await between `open` and `keep`: that is what makes requests run one at a time. */
  keep({ state }: World) {
    this.state = state;
  }

  change(work: (world: World) => void) {
    const world = this.open();
    work(world);
    this.keep(world);
  }

  note(entry: LogEntry) {
    if (this.log.push(entry) > LOG_LENGTH) this.log.shift();
  }
}
