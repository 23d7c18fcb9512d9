import { type LostSeat, SeatMap as SeatMapRoot, type SeatMapParameters } from '@zenta/seat-map';
import { useState } from 'react';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { Toast } from '#app/design-system/notices/Toast';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { crashReports } from '#app/phone/crashes/crashReports';
import { lostSeatsText } from './lostSeatsText';
import { seatMapApi } from './seatMapApi';
import { seatMapColors } from './seatMapColors';
import { SeatMapFailure } from './SeatMapFailure';
import { SeatMapLoading } from './SeatMapLoading';
import { SeatMapPage, type SeatMapPageProps } from './SeatMapPage';

export type SeatMapProps = SeatMapPageProps & {
  parameters?: Omit<SeatMapParameters, 'language'>;
  token: string;
  language: string;
  handleHasNotEnoughSeats(): void;
  /** Without a map, nothing was chosen: the seats stay as they are. */
  goOnWithoutMap?(): void;
};

const reportFullTrain = () =>
  crashReports.captureException(new Error('Unexpected Seat Map display with full train'));

/** The choice of seats on one train, in the sale and after it. */
export function SeatMap({
  parameters,
  token,
  language,
  handleHasNotEnoughSeats,
  goOnWithoutMap,
  ...page
}: SeatMapProps) {
  const { t, l } = useIntl();
  const theme = useTheme();
  const [lostSeats, setLostSeats] = useState<LostSeat[]>();
  useWhiteNavigationBarColor();
  if (!parameters) return null;

  return (
    <SeatMapRoot
      API={seatMapApi(token)}
      parameters={{ ...parameters, language }}
      theme={{ colors: seatMapColors(theme) }}
      priceFormatter={price => l('currency', price)}
      onSeatsLost={page.isSubmitting ? undefined : setLostSeats}
      onFullTrain={reportFullTrain}
      onHasNotEnoughSeats={handleHasNotEnoughSeats}
      loader={<SeatMapLoading onSkip={page.isSubmitting ? undefined : goOnWithoutMap} />}
      renderFailure={retry => <SeatMapFailure onRetry={retry} onSkip={goOnWithoutMap} />}
    >
      {map => (
        <SeatMapPage {...page} map={map} isOneFloorCarriage={parameters.isOneFloorCarriage}>
          {lostSeats ? (
            <Toast
              isOpen
              icon="traveller"
              iconSize={71}
              title={t('toasts.seatTaken.title')}
              description={lostSeatsText(lostSeats, t('toasts.seatTaken.text'))}
              onClose={() => setLostSeats(undefined)}
            />
          ) : null}
        </SeatMapPage>
      )}
    </SeatMapRoot>
  );
}
