import type { SaleTypes } from '@zenta/core';
import { useMemo, useRef } from 'react';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { Drawing } from '#app/design-system/Drawing';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import type { Area, Size } from '#app/design-system/zoom/camera';
import { ZoomView, type ZoomViewHandle } from '#app/design-system/zoom/ZoomView';
import { useIntl } from '#app/intl';
import {
  NETWORK_AREA,
  ZENTALAND_MAP_HEIGHT,
  ZENTALAND_MAP_MARGIN,
  ZENTALAND_MAP_WIDTH,
} from './drawing/ZentalandDrawing';
import { labelAreaOf } from './labelLayout';
import { mapPieces } from './mapPieces';
import { mapShapes } from './mapShapes';
import { StationLabel } from './StationLabel';

type Props = {
  data: SaleTypes.ZentalandEnabledLinesAndStations;
  contentDimensions: Size;
  onJourneySearch(offer: SaleTypes.StationPrice): void;
};

const PAPER = { width: ZENTALAND_MAP_WIDTH, height: ZENTALAND_MAP_HEIGHT };
const CONTENT = { ...PAPER, width: ZENTALAND_MAP_WIDTH + ZENTALAND_MAP_MARGIN };
const ZOOM_STEP = 1.5;

const inContent = (area: Area) => ({ ...area, x: area.x + ZENTALAND_MAP_MARGIN });

const isOffer = (station: Partial<SaleTypes.StationPrice>): station is SaleTypes.StationPrice =>
  !!station.price;

/** The lines that lead to the priced destinations, to pan and zoom. */
export function ZentalandMapCanvas({ data, contentDimensions, onJourneySearch }: Props) {
  const { t } = useIntl();
  const { colors } = useTheme();
  const zoom = useRef<ZoomViewHandle>(null);
  const drawing = useMemo(() => ({ ...PAPER, shapes: mapShapes(data, colors) }), [data, colors]);

  return (
    <>
      <ZoomView
        ref={zoom}
        size={contentDimensions}
        contentSize={CONTENT}
        subject={inContent(NETWORK_AREA)}
        initialScale={0.1}
        minScale={0.5}
        maxScale={2.5}
      >
        <Paper testID="map">
          <Drawing aria-hidden drawing={drawing} />
          {mapPieces.stations.map(entry => {
            const station = data.enabledStationsWithPricesAndDates.get(entry.uic);
            return station ? (
              <StationLabel
                key={entry.uic}
                entry={entry}
                offer={isOffer(station) ? station : undefined}
                onPress={onJourneySearch}
                onKeyboardFocus={() => zoom.current?.reveal(inContent(labelAreaOf(entry.label)))}
              />
            ) : null;
          })}
        </Paper>
      </ZoomView>

      {data.isEmpty ? null : (
        <ZoomButtons>
          <IconButton
            icon="plus16"
            color={colors.primary.main}
            accessibilityLabel={t('zentaland.zoomIn')}
            onPress={() => zoom.current?.zoomBy(ZOOM_STEP)}
          />
          <IconButton
            icon="minus16"
            color={colors.primary.main}
            accessibilityLabel={t('zentaland.zoomOut')}
            onPress={() => zoom.current?.zoomBy(1 / ZOOM_STEP)}
          />
        </ZoomButtons>
      )}
    </>
  );
}

const Paper = styled.View`
  width: ${ZENTALAND_MAP_WIDTH}px;
  margin-left: ${ZENTALAND_MAP_MARGIN}px;
`;

const ZoomButtons = shadowed(styled.View`
  position: absolute;
  right: ${activeTheme.spaces.xs}px;
  bottom: ${activeTheme.spaces.xs}px;
  gap: 28px;
  padding: 14px;
  border-radius: 22px;
  background-color: ${activeTheme.colors.common.white};
`);
