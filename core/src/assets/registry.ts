import type { Drawing } from './drawing/shapes';
import { iconsByName } from './icons';
import { imagesByName } from './images';

// Names may come from the back end, so "constructor" must not match a prototype property.
const lookUp = (drawings: Record<string, Drawing>, name: string) =>
  Object.hasOwn(drawings, name) ? drawings[name] : undefined;

// Each loads its own drawings, at its first use: the splash needs no icon.
export const getIcon = (name: string) => lookUp(iconsByName, name);
export const getImage = (name: string) => lookUp(imagesByName, name);
