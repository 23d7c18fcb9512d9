import {
  type Label,
  type Marker,
  type StationElement,
  ZentalandDrawing,
} from './drawing/ZentalandDrawing';

export type StationEntry = { uic: string; label: Label; marker: Marker };

const isLabel = (child: Marker | Label): child is Label => child.id.startsWith('name-');
const isMarker = (child: Marker | Label): child is Marker => !isLabel(child);

function entryOf({ id, children }: StationElement): StationEntry[] {
  const [, uic] = id.split('-');
  const label = children.find(isLabel);
  const marker = children.find(isMarker);
  return uic && label && marker ? [{ uic, label, marker }] : [];
}

const [map, lines, decorations, stations] = ZentalandDrawing().children;

/** The drawing, taken apart once. */
export const mapPieces = {
  land: map.children,
  lines: lines.children,
  decorations: decorations.children,
  stations: stations.children.flatMap(entryOf),
};
