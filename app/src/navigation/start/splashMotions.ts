// The splash as a function of time. A sequence of animations would need the JavaScript thread
// between its steps, and during the start that thread restores the store and draws the home tab.
import { Easing } from 'react-native';
import { height, width } from '#app/design-system/windowMetrics';
import type { Motion, Pose } from '#app/phone/drawing/keyframes.types';

/** How far the panel reaches below the window, so that its lift shows nothing behind it. */
export const OVERHANG = 50;
export const TRAIN = { width: 991, height: 61 };

const LOGO_RISE = 60;
const PANEL_LIFT = 25;
/** The train stops this far before it would have left the window. */
const TRAIN_STOP = 170;
const FRAME_MS = 1000 / 60;

// Each step starts when the one before has come to rest. The train has a pause before and after it.
const ZOOM_MS = 50;
const LETTERING_MS = ZOOM_MS + 380;
const REVEAL_MS = LETTERING_MS + 200;
const TRAIN_MS = REVEAL_MS + 420 + 400;
export const EXIT_MS = TRAIN_MS + 640 + 400;
export const END_MS = EXIT_MS + 450;

/** Goes from 0 before its start to 1 at its end. */
type Progress = (ms: number) => number;

const easeInOut = Easing.inOut(Easing.ease);

const timed =
  (startMs: number, durationMs: number): Progress =>
  ms =>
    easeInOut(Math.min(Math.max((ms - startMs) / durationMs, 0), 1));

/** An underdamped spring with a mass of 1: it overshoots a little before it settles. */
const spring =
  (startMs: number, stiffness: number, damping: number): Progress =>
  ms => {
    const seconds = Math.max(ms - startMs, 0) / 1000;
    const decay = damping / 2;
    const frequency = Math.sqrt(stiffness - decay ** 2);
    const angle = frequency * seconds;
    const swing = Math.cos(angle) + (decay / frequency) * Math.sin(angle);
    return 1 - Math.exp(-decay * seconds) * swing;
  };

const zoom = spring(ZOOM_MS, 1255, 43);
const lettering = timed(LETTERING_MS, 200);
const reveal = spring(REVEAL_MS, 375, 22);
const crossing = spring(TRAIN_MS, 100, 15);
const lift = spring(EXIT_MS, 230, 22);
const drop = spring(EXIT_MS + 250, 230, 22);
const fade = timed(EXIT_MS + 300, 150);

const between = (from: number, to: number, progress: number) => from + (to - from) * progress;

const OFF_WINDOW = (width + TRAIN.width) / 2;
const PLAIN: Pose = { opacity: 1, translateX: 0, translateY: 0, scale: 1 };

/** The motion of each part of the splash between two moments. Equal moments give a still picture. */
export function splashMotions(fromMs: number, toMs = fromMs) {
  const durationMs = toMs - fromMs;
  const steps = Math.max(Math.round(durationMs / FRAME_MS), 1);
  const moments = Array.from({ length: steps + 1 }, (_, at) => between(fromMs, toMs, at / steps));
  const motion = (poseAt: (ms: number) => Partial<Pose>): Motion => ({
    durationMs,
    poses: moments.map(ms => ({ ...PLAIN, ...poseAt(ms) })),
  });

  return {
    disc: motion(ms => ({ scale: between(10, 1, zoom(ms)) })),
    lettering: motion(ms => ({ opacity: lettering(ms) })),
    logo: motion(ms => ({ translateY: between(0, -LOGO_RISE, reveal(ms)) })),
    slogan: motion(ms => ({
      opacity: Math.min(reveal(ms), 1),
      translateY: between(-LOGO_RISE, 0, reveal(ms)),
    })),
    train: motion(ms => ({
      translateX: between(-OFF_WINDOW, OFF_WINDOW - TRAIN_STOP, crossing(ms)),
    })),
    panel: motion(ms => ({
      opacity: 1 - fade(ms),
      translateY: between(-PANEL_LIFT * lift(ms), height + OVERHANG, drop(ms)),
    })),
  };
}
