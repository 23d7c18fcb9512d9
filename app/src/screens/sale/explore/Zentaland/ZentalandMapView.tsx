import type { APITypes, SaleTypes } from '@zenta/core';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { ModifiableSearch } from '#app/components/search/ModifiableSearch';
import { useModifyOverlay } from '#app/components/search/useModifyOverlay';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { SheetPage } from '#app/design-system/sheet/SheetPage';
import styled, { activeTheme } from '#app/design-system/styling';
import type { Size } from '#app/design-system/zoom/camera';
import { useAnywhereStation } from '#app/DesignSystem';
import { NoDestinations } from './NoDestinations';
import { ZentalandFilters } from './ZentalandFilters';
import { ZentalandMapCanvas } from './ZentalandMapCanvas';

type Props = {
  data?: SaleTypes.ZentalandEnabledLinesAndStations;
  isLoading: boolean;
  /** Why the request for the prices failed. */
  cause: APITypes.Cause;
  filters: SaleTypes.ZentalandFilter;
  params: SaleTypes.ZentalandRequestParams;
  onFiltersChange(change: Partial<SaleTypes.ZentalandFilter>): void;
  onJourneySearch(offer: SaleTypes.StationPrice): void;
  onUpdateSearch(search: SaleTypes.JourneySearchParams): void;
};

export function ZentalandMapView({ params, isLoading, data, onUpdateSearch, ...props }: Props) {
  const overlay = useModifyOverlay();
  const anywhere = useAnywhereStation();
  const search = { ...params, destination: anywhere, inboundDate: params.inboundDate ?? undefined };

  return (
    <ModifiableSearch
      shouldShowSearchAnywhere
      overlay={overlay}
      search={search}
      onSubmit={onUpdateSearch}
    >
      {data ? (
        <FilteredMap {...props} data={data} />
      ) : isLoading ? (
        <CentredBallsLoader />
      ) : (
        <NetworkProblem cause={props.cause} onRefresh={() => onUpdateSearch(search)} />
      )}
    </ModifiableSearch>
  );
}

type MapProps = Required<Pick<Props, 'data' | 'filters' | 'onFiltersChange' | 'onJourneySearch'>>;

function FilteredMap({ data, filters, onFiltersChange, onJourneySearch }: MapProps) {
  const [canvasSize, setCanvasSize] = useState<Size>();
  const [areFiltersOpen, setFiltersOpen] = useState(false);

  // A page that another one covers reports no height.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setCanvasSize({ width: layout.width, height: layout.height });
  };

  return (
    <Sea
      sheet={
        <ZentalandFilters
          filters={filters}
          absoluteMaxPrice={data.absoluteMaxPrice}
          onFiltersChange={onFiltersChange}
          onOpen={setFiltersOpen}
        />
      }
    >
      {/* The closed sheet keeps its own room below. */}
      <CanvasRoom testID="map-area" onLayout={measure}>
        {canvasSize ? (
          <ZentalandMapCanvas
            data={data}
            contentDimensions={canvasSize}
            onJourneySearch={onJourneySearch}
          />
        ) : null}
      </CanvasRoom>
      {data.isEmpty ? <NoDestinations isRaised={areFiltersOpen} /> : null}
    </Sea>
  );
}

const Sea = styled(SheetPage)`
  background-color: ${activeTheme.colors.primary.light};
`;

const CanvasRoom = styled.View`
  flex: 1;
`;
