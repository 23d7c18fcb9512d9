import { Store } from '@zenta/core';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SwapButton } from '#app/components/search/SwapButton';
import { useFieldPaths } from '#app/design-system/form/Form';
import { useField } from '#app/design-system/form/useField';
import { useFieldAboveKeyboard } from '#app/design-system/form/useFieldChain';
import { InputText } from '#app/design-system/inputs/InputText';
import { useIntl } from '#app/intl';
import { StationField } from './StationField';
import { stationNamed, type TripValues } from './tripValues';

type Props = { isFavoriteOrigin?: boolean; onOpenPicker?(): void };

export function TripStationFields({ isFavoriteOrigin, onOpenPicker }: Props) {
  const { originInput, destinationInput } = useIntl().t('favourites.tripsTab');
  const stations = useSelector(Store.Stations.selectors.stationsSelector);
  const paths = useFieldPaths<TripValues>();
  const origin = useField(paths.origin);
  const destination = useField(paths.destination);

  const swap = () => {
    origin.setValue(destination.value);
    destination.setValue(origin.value);
  };

  return (
    <View>
      <StationField
        {...originInput}
        fieldPath={paths.origin}
        picker={{ type: 'origin', isFavoriteOrigin }}
        onOpen={onOpenPicker}
      />
      <SwapButton style={BETWEEN_LABELLED_FIELDS} onPress={swap} />
      <StationField
        {...destinationInput}
        fieldPath={paths.destination}
        picker={{ type: 'destination', originStation: stationNamed(origin.value, stations) }}
        onOpen={onOpenPicker}
        // Without an origin the picker would be empty.
        onPress={origin.value ? undefined : () => origin.setTouched()}
      />
    </View>
  );
}

export function TripNameField() {
  const { nameInput } = useIntl().t('favourites.tripsTab');
  const paths = useFieldPaths<TripValues>();

  return <InputText {...nameInput} {...useFieldAboveKeyboard()} fieldPath={paths.name} />;
}

const BETWEEN_LABELLED_FIELDS = { marginTop: 0, marginBottom: -24 };
