import type { Drawing } from './drawing/shapes';
import { iconsByName } from './icons';
import { imagesByName } from './images';

// Names may come from the back end, so "constructor" must not match a prototype property.
const lookUpIn = (drawings: Record<string, Drawing>) => (name: string) =>
  Object.hasOwn(drawings, name) ? drawings[name] : undefined;

export const getIcon = lookUpIn(iconsByName);
export const getImage = lookUpIn(imagesByName);
