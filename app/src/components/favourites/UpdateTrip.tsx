import { useIntl } from '#app/intl';
import { TripNameField, TripStationFields } from './TripFields';
import type { TripValues } from './tripValues';
import { type UpdateFormProps, UpdatePage } from './UpdatePage';

export function UpdateTrip(props: UpdateFormProps<TripValues>) {
  const { t } = useIntl();

  return (
    <UpdatePage {...props} icon="journey48" title={t('favourites.tripsTab.updateTrip')}>
      <TripStationFields isFavoriteOrigin />
      <TripNameField />
    </UpdatePage>
  );
}
