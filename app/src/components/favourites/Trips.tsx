import { type APITypes, Constants } from '@zenta/core';
import { useState } from 'react';
import { Fields } from '#app/components/contact/personFields';
import { BaseExpandableBox } from '#app/design-system/folding/BaseExpandableBox';
import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import {
  AddButton,
  AddPanel,
  type FavouriteFormProps,
  FavouritesPage,
  useAddForm,
} from './AddPanel';
import { FavouriteJourneyCard } from './FavouriteJourneyCard';
import { TripNameField, TripStationFields } from './TripFields';
import type { TripValues } from './tripValues';

type Props = FavouriteFormProps<TripValues> & {
  journeys: APITypes.FavouriteJourney[];
  stations: APITypes.StationRecord[];
  submitting: boolean;
};

export function Trips({ journeys, stations, submitting, ...props }: Props) {
  const { t } = useIntl();
  const isEmpty = journeys.length === 0;
  const [isExpanded, setExpand] = useState(isEmpty);
  const form = useAddForm({ origin: '', destination: '', name: '' }, props, () => setExpand(false));
  const info = t('favourites.tripsTab.info', { journeys: String(journeys.length) });

  return (
    <FavouritesPage>
      <AddPanel form={form} title={t('favourites.tripsTab.title')} info={info}>
        {journeys.length < Constants.MAX_FAVOURITE_JOURNEY ? (
          <BaseExpandableBox
            noBlock
            subject={t('favourites.add')}
            isExpanded={isExpanded}
            setExpand={setExpand}
            openedOnMount={isEmpty}
            alwaysOpened={isEmpty}
            visibleContent={
              <Box marginTop="xs">
                <TripStationFields onOpenPicker={() => setExpand(true)} />
              </Box>
            }
          >
            <Box marginTop="s">
              <Fields>
                <TripNameField />
              </Fields>
              <AddButton label={t('favourites.add')} loading={submitting} />
            </Box>
          </BaseExpandableBox>
        ) : null}
      </AddPanel>
      {journeys.map((journey, index) => (
        <FavouriteJourneyCard key={index} journey={journey} index={index} stations={stations} />
      ))}
    </FavouritesPage>
  );
}
