import type { AssetsTypes } from '@zenta/core';
import { type Corner, roundedOutline } from './paths';

// oxfmt-ignore
const COUNTRIES: Corner[][] = [
  [
    [447, 24], [505, 24], [585, 104], [660, 104], [692, 136], [692, 215], [672, 235], [672, 335],
    [692, 355], [692, 455], [642, 505], [572, 505], [562, 495], [505, 495], [440, 560], [440, 626],
    [372, 626], [320, 574], [250, 574], [250, 385], [215, 350], [215, 255], [185, 225], [140, 225],
    [120, 205], [120, 145], [143, 122], [270, 122], [270, 72], [305, 72], [335, 102], [369, 102],
  ],
  [
    [70, 581], [317, 581], [369, 633], [440, 633], [440, 678], [357, 761], [357, 790], [315, 832],
    [130, 832], [95, 797], [95, 660], [70, 635],
  ],
  [[700, 545], [722, 523], [722, 600], [706, 616], [686, 596], [686, 559]],
];

// oxfmt-ignore
const WAVES: Corner[] = [
  [192, 430], [208, 446], [196, 505], [250, 40], [266, 56], [600, 590], [616, 606], [500, 770],
  [516, 786], [70, 330], [86, 346], [110, 480], [770, 680], [786, 696],
];

// oxfmt-ignore
const PEAKS: Corner[] = [
  [622, 335], [640, 348], [606, 352], [640, 478], [656, 466], [478, 398], [494, 388], [350, 590],
  [368, 602], [170, 700], [186, 690],
];

export const land = COUNTRIES.map(corners => ({ d: roundedOutline(corners, 14), fill: '#FFFFFF' }));

const repeated = (spots: Corner[], figure: string, stroke: string): AssetsTypes.Shape => ({
  d: spots.map(spot => `M${spot.join(' ')}${figure}`).join(''),
  stroke,
  strokeWidth: 2,
});

export const decorations = [
  repeated(WAVES, 'q4 -5 8 0t8 0t8 0', '#B5DFEE'),
  repeated(PEAKS, 'l9 -13l9 13', '#DDE3EA'),
];
