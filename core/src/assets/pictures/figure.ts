import {
  BLUE,
  BROWN,
  CHARCOAL,
  DARK_BLUE,
  DARK_SKIN,
  FAIR_SKIN,
  GREEN,
  NAVY,
  PINK,
  TAN_SKIN,
  WHITE,
  WINE,
  YELLOW,
} from '#core/assets/drawing/paints';
import {
  at,
  box,
  circle,
  faded,
  line,
  mirrored,
  solid,
  type Shape,
} from '#core/assets/drawing/shapes';

// Everybody is drawn round x = 0, from the hair at y = 8 to the soles at y = 116.

const hairstyles = {
  short: {
    back: '',
    front: 'M-14.5 0C-18-19 18-21 14.5 0 13-3 11.5-5 10.5-8 4-5-4-5-10-7.5-11-5-13-2-14.5 0z',
  },
  long: {
    back: 'M-17-1a17 17 0 0 1 34 0l1.5 17q0 5-6 5h-25q-6 0-6-5z',
    front: 'M-15 1C-17-21 17-21 15 1 10-1 5-4 3-9-1-4-8-1-15 1z',
  },
  bun: {
    back: circle(0, -16, 6),
    front: 'M-14.5 1C-17-20 17-20 14.5 1 9-2 3-5 0-9-3-5-9-2-14.5 1z',
  },
  tuft: { back: '', front: 'M-4-11c-2-6 4-9 8-7-3 1-3 3-1 5-1 3-5 4-7 2z' },
};

const mouths = {
  glad: solid(WINE, 'M-4 5.5h8a4 4 0 0 1-8 0z'),
  sorry: line(WINE, 1.4, 'M-3 8.3q3-2.5 6 0'),
};

/** The right arm on the page: where it bends, and where the hand is. */
const arms = {
  down: [20, 58, 19, 76],
  hip: [32, 62, 15, 71],
  wave: [29, 54, 30, 33],
  shrug: [22, 70, 31, 55],
  out: [19, 66, 29, 69],
  hold: [26, 68, 11, 65],
} as const;

export type Person = {
  skin: string;
  hair: string;
  hairstyle: keyof typeof hairstyles;
  top: string;
  trousers: string;
  /** Worn over the top and the hair. */
  uniform?: Shape[];
};

type Pose = {
  left?: keyof typeof arms;
  right?: keyof typeof arms;
  mood?: keyof typeof mouths;
  legs?: Shape[];
  /** Drawn before the body and behind the hands. */
  holding?: Shape[];
  headScale?: number;
};

export const head = ({ skin, hair, hairstyle }: Person, mood: keyof typeof mouths = 'glad') => [
  solid(skin, circle(0, 0, 14), circle(-14, 2, 2.6), circle(14, 2, 2.6)),
  solid(hair, hairstyles[hairstyle].front),
  solid(CHARCOAL, circle(-5, 1, 1.5), circle(5, 1, 1.5)),
  faded(0.2, solid(PINK, circle(-8.5, 5.5, 2.4), circle(8.5, 5.5, 2.4))),
  mouths[mood],
];

function arm({ top, skin }: Person, pose: keyof typeof arms) {
  const [elbowX, elbowY, x, y] = arms[pose];
  const sleeve = `M11.5 48.5Q${elbowX} ${elbowY} ${x} ${y}`;
  return [
    line(top, 7.5, sleeve),
    faded(0.13, line(CHARCOAL, 7.5, sleeve)),
    solid(skin, circle(x, y, 4.2)),
  ];
}

const standing = ({ trousers }: Person) => [
  line(trousers, 10, 'M-7 78v30M7 78v30'),
  solid(CHARCOAL, 'M-2 109v7h-15a7 7 0 0 1 7-7zM2 109v7h15a7 7 0 0 0-7-7z'),
];

export const sitting = ({ trousers }: Person) => [
  line(trousers, 12, 'M-7 80l-2 5M7 80l2 5'),
  line(trousers, 10, 'M-9 86l1 13M9 86l-1 13'),
  solid(CHARCOAL, box(-15, 100, 13, 7, 3.5), box(2, 100, 13, 7, 3.5)),
];

/** Ends at the edge of a halo of radius 43 round the chest. */
export const halfLength = ({ trousers }: Person) => [
  solid(trousers, 'M-14 76h28v7.7a43 43 0 0 1-28 0z'),
];

export const walking = ({ trousers }: Person) => [
  line(trousers, 10, 'M-6 78q-1 16-13 27M6 78q9 12 9 30'),
  line(CHARCOAL, 7, 'M-23 107l6 6M13 112.5h9'),
];

export function figure(person: Person, pose: Pose = {}) {
  const {
    left = 'down',
    right = 'down',
    mood,
    legs = standing(person),
    holding = [],
    headScale = 1,
  } = pose;
  const onNeck = (...shapes: Shape[]) => at(0, 38 - 14 * headScale, headScale, ...shapes);
  const { back } = hairstyles[person.hairstyle];

  return [
    ...(back ? [onNeck(solid(person.hair, back))] : []),
    ...legs,
    solid(
      person.top,
      'M-14 53a11 11 0 0 1 11-11h6a11 11 0 0 1 11 11v25a3 3 0 0 1-3 3h-22a3 3 0 0 1-3-3z',
    ),
    line(person.skin, 8, 'M0 36v6.5'),
    onNeck(...head(person, mood)),
    ...(person.uniform ?? []),
    ...holding,
    mirrored(0, ...arm(person, left)),
    ...arm(person, right),
  ];
}

const uniform = [
  solid(WHITE, 'M-6 42.5 0 46l6-3.5L0 60z'),
  solid(PINK, 'M-2 46h4l1 9-3 5-3-5z'),
  solid(YELLOW, circle(0, 66, 1.3), circle(0, 73, 1.3), box(5, 55, 6, 2.5, 1)),
  solid(DARK_BLUE, 'M-14 16l-4-8q18-9 36 0l-4 8z'),
  solid(PINK, box(-14.5, 13, 29, 4)),
  solid(NAVY, 'M-15 16.5h30q-15 9-30 0z'),
  solid(YELLOW, circle(0, 9, 2.3)),
];

export const conductor: Person = {
  skin: FAIR_SKIN,
  hair: BROWN,
  hairstyle: 'short',
  top: DARK_BLUE,
  trousers: NAVY,
  uniform,
};
export const inspector: Person = {
  ...conductor,
  skin: DARK_SKIN,
  hair: CHARCOAL,
  hairstyle: 'long',
};
export const woman: Person = {
  skin: FAIR_SKIN,
  hair: BROWN,
  hairstyle: 'long',
  top: PINK,
  trousers: NAVY,
};
export const man: Person = {
  skin: DARK_SKIN,
  hair: CHARCOAL,
  hairstyle: 'short',
  top: BLUE,
  trousers: NAVY,
};
export const student: Person = {
  skin: TAN_SKIN,
  hair: CHARCOAL,
  hairstyle: 'bun',
  top: YELLOW,
  trousers: NAVY,
};
export const boy: Person = {
  skin: TAN_SKIN,
  hair: BROWN,
  hairstyle: 'short',
  top: GREEN,
  trousers: DARK_BLUE,
};
export const infant: Person = { ...boy, skin: FAIR_SKIN, hairstyle: 'tuft' };
