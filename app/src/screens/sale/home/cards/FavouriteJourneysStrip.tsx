import { type APITypes, Constants } from '@zenta/core';
import { FavouriteJourneyCard } from '#app/components/favourites/FavouriteJourneyCard';
import { Button } from '#app/design-system/buttons/Button';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  favouriteJourneys: readonly APITypes.FavouriteJourney[];
  stations: APITypes.StationRecord[];
  onPress(): void;
  onAdd(): void;
};

export function FavouriteJourneysStrip({ favouriteJourneys, stations, onPress, onAdd }: Props) {
  return (
    <Column>
      {favouriteJourneys.map((journey, index) => (
        <FavouriteJourneyCard
          key={index}
          cardPress
          updatable={false}
          journey={journey}
          index={index}
          stations={stations}
          onPress={onPress}
        />
      ))}
      {favouriteJourneys.length < Constants.MAX_FAVOURITE_JOURNEY ? (
        <AddFavouriteJourneyCard onAdd={onAdd} />
      ) : null}
    </Column>
  );
}

function AddFavouriteJourneyCard({ onAdd }: Pick<Props, 'onAdd'>) {
  const { canAddTitle, add } = useIntl().t('favourites.tabs.trips');

  return (
    <Invitation>
      <Text centered weight="bold">
        {canAddTitle}
      </Text>
      <Row centeredContent>
        <Button secondary label={add} onPress={() => onAdd()} />
      </Row>
    </Invitation>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;

const Invitation = styled(Column)`
  padding: ${activeTheme.spaces.xs}px;
`;
