import type { AssetsTypes, SaleTypes, ThemeTypes } from '@zenta/core';
import { mapPieces, type StationEntry } from './mapPieces';

const RING_WIDTH = 3;

/** What is drawn for these prices, from back to front. */
export function mapShapes(
  data: SaleTypes.ZentalandEnabledLinesAndStations,
  { common, grey, secondary }: ThemeTypes.ThemeVariant['colors'],
): AssetsTypes.Shape[] {
  const { land, decorations, lines, stations } = mapPieces;

  function drawMarker({ uic, marker: { d } }: StationEntry) {
    const ring = { d, fill: common.white, stroke: common.black, strokeWidth: RING_WIDTH };
    const enabled = data.enabledStationsWithPricesAndDates.get(uic);
    // The origin is the one station without a price.
    if (enabled) return enabled.price ? ring : { ...ring, fill: secondary.main };
    return data.grayedStationsUics.has(uic) ? { ...ring, opacity: 0.5 } : [];
  }

  return [
    ...(data.isEmpty ? land.map(shape => ({ ...shape, fill: grey.dark })) : land),
    ...decorations,
    ...lines.filter(({ id }) => data.enabledLinesIds.has(id)).flatMap(line => line.children),
    ...stations.flatMap(drawMarker),
  ];
}
