export type { Drawing, Shape } from './drawing/shapes';
export type { IconName } from './icons';
export type { ImageName } from './images';
export type { ImageAsset } from './registry';
