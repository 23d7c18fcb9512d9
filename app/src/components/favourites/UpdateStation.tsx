import { useIntl } from '#app/intl';
import { FavouriteOriginField, type StationValues } from './StationField';
import { type UpdateFormProps, UpdatePage } from './UpdatePage';

export function UpdateStation(props: UpdateFormProps<StationValues>) {
  const { t } = useIntl();

  return (
    <UpdatePage {...props} icon="station48" title={t('favourites.stationTab.updateStation')}>
      <FavouriteOriginField />
    </UpdatePage>
  );
}
