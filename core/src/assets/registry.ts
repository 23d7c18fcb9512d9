import type { Drawing } from './drawing/shapes';
import { iconsByName } from './icons';
import { type ImageFile, imagesByName } from './images';

export type ImageAsset = { type: 'svg'; asset: Drawing } | { type: 'png'; asset?: ImageFile };

// Names may come from the back end, so "constructor" must not match a prototype property.
const lookUp = <Asset>(assets: Record<string, Asset>, name: string) =>
  Object.hasOwn(assets, name) ? assets[name] : undefined;

// Each loads its own drawings, at its first use: the splash needs no icon.
export const getIcon = (name: string) => lookUp<Drawing>(iconsByName, name);

export function getImage(name: string): ImageAsset {
  const image = lookUp<Drawing | (() => ImageFile)>(imagesByName, name);
  return typeof image === 'object'
    ? { type: 'svg', asset: image }
    : { type: 'png', asset: image?.() };
}
