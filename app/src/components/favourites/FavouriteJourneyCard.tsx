import type { APITypes } from '@zenta/core';
import { TileCard } from '#app/components/tiles/TileCard';
import { withPause } from '#app/design-system/accessibility/spoken';
import { CircleButton } from '#app/design-system/buttons/CircleButton';
import { Link } from '#app/design-system/links/Link';
import { useFavouritesNavigation, useRootTabNavigation } from '#app/design-system/navigation';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  journey: APITypes.FavouriteJourney;
  index: number;
  stations: APITypes.StationRecord[];
  /** The whole card fills the search form, not only its arrow. */
  cardPress?: boolean;
  updatable?: boolean;
  /** Called before the home tab opens. */
  onPress?(): void;
};

/** Stands for a station that is no longer served. */
const EMPTY_STATION: APITypes.StationRecord = {
  UICStationCode: '',
  name: '',
  parent: '',
  synonyms: [],
  connectedStations: [],
  topOrigin: false,
  topDestination: [],
  isAgglomeration: false,
  geoData: null,
};

export function FavouriteJourneyCard({ journey, stations, updatable = true, ...props }: Props) {
  const { t } = useIntl();
  const { common, grey } = useTheme().colors;
  const tabs = useRootTabNavigation();
  const favourites = useFavouritesNavigation();

  const stationOf = (code: string) =>
    stations.find(({ UICStationCode }) => UICStationCode === code) ?? EMPTY_STATION;
  const origin = stationOf(journey.origin);
  const destination = stationOf(journey.destination);

  const search = () => {
    props.onPress?.();
    tabs.navigate('SearchEngine', { originStation: origin, destinationStation: destination });
  };
  const edit = () =>
    favourites.navigate('UpdateFavouriteTrip', {
      name: journey.name ?? '',
      origin,
      destination,
      index: props.index,
    });

  const content = (
    <Row style={AT_THE_BOTTOM}>
      <Texts>
        {updatable ? (
          <Link
            size="s"
            accessibilityLabel={withPause(t('favourites.stationTab.edit'), journey.name)}
            onPress={edit}
          >
            {t('favourites.stationTab.edit')}
          </Link>
        ) : null}
        <Text weight={500} numberOfLines={1}>
          {journey.name}
        </Text>
        <Row centeredAlign wrapped>
          <Text size="s" color={grey.darker}>
            {origin.synonyms[0]}
          </Text>
          <Icon onLeft={4} onRight={4} name="arrowDouble16" size={12} style={TURNED} />
          <Text size="s" color={grey.darker}>
            {destination.synonyms[0]}
          </Text>
        </Row>
      </Texts>
      {/* A button inside a button is out of a screen reader's reach. */}
      {props.cardPress ? (
        <Arrow>
          <Icon name="arrowRight16" size={14} color={common.white} />
        </Arrow>
      ) : (
        <CircleButton
          accessible
          focusable
          small
          secondary
          hitSlop={12}
          icon="arrowRight16"
          accessibilityLabel={`${t('journeySearch.submitButton')} ${journey.name}`}
          onPress={search}
        />
      )}
    </Row>
  );

  return (
    <TileCard
      contentLeft={
        <Tile>
          <Icon name="journey48" size={48} color={common.white} />
        </Tile>
      }
      contentRight={{ content }}
      onPress={props.cardPress ? search : undefined}
    />
  );
}

const AT_THE_BOTTOM = { alignItems: 'flex-end' } as const;
const TURNED = { transform: [{ rotate: '90deg' }] };

const Tile = styled.View`
  width: 35%;
  min-height: 96px;
  align-items: center;
  justify-content: center;
  border-radius: 24px;
  border-bottom-right-radius: 0;
  background-color: ${activeTheme.colors.secondary.main};
`;

const Texts = styled.View`
  flex: 1;
  align-items: flex-start;
  gap: ${activeTheme.spaces.xxxs}px;
`;

const Arrow = styled.View`
  padding: 5px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.secondary.main};
`;
