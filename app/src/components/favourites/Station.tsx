import { Fields } from '#app/components/contact/personFields';
import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { TileCard } from '#app/components/tiles/TileCard';
import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import {
  AddButton,
  AddPanel,
  type FavouriteFormProps,
  FavouritesPage,
  useAddForm,
} from './AddPanel';
import { FavouriteOriginField, type StationValues } from './StationField';

type Props = FavouriteFormProps<StationValues> & {
  /** The station's name. */
  station?: string;
  submitting: boolean;
  handleUpdate(station: string): void;
};

export function Station({ station, submitting, handleUpdate, ...props }: Props) {
  const { t } = useIntl();
  const texts = t('favourites.stationTab');
  const form = useAddForm({ favouriteOrigin: '' }, props);
  const info = t('favourites.stationTab.info', { station: station ? '1' : '0' });

  return (
    <FavouritesPage>
      <AddPanel form={form} title={texts.title} info={info}>
        {station ? null : (
          <Box marginTop="xs">
            <Fields>
              <FavouriteOriginField />
            </Fields>
            <AddButton label={texts.add} loading={submitting} />
          </Box>
        )}
      </AddPanel>
      {station ? (
        <TileCard
          contentLeft={<ColouredTile isSecondary icon="station48" minHeight={96} />}
          contentRight={{
            title: station,
            allowMultipleLineForTitle: true,
            link: { name: texts.edit, onPress: () => handleUpdate(station) },
          }}
        />
      ) : null}
    </FavouritesPage>
  );
}
