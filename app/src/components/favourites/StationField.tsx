import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { PickerField } from '#app/components/search/PickerField';
import { triggerAccessibleFocus } from '#app/design-system/accessibility/focus';
import { useFieldPaths } from '#app/design-system/form/Form';
import type { Path } from '#app/design-system/form/paths';
import { useFieldManager } from '#app/design-system/form/useFieldManager';
import { useModalNavigation } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';
import type { StationSelectParams } from '#app/routes';
import { stationNamed } from './tripValues';

type Props = {
  /** The field holds the station's name. */
  fieldPath: Path<string>;
  label: string;
  placeholder: string;
  picker: Pick<StationSelectParams, 'type' | 'isFavoriteOrigin' | 'originStation'>;
  onOpen?(): void;
  /** Runs instead of opening the picker. */
  onPress?(): void;
};

export function StationField({ fieldPath, picker, onOpen, onPress, ...texts }: Props) {
  const modals = useModalNavigation();
  const stations = useSelector(Store.Stations.selectors.stationsSelector);
  const { value, setValue, errorMessage, accessibleRef } = useFieldManager(fieldPath);

  const pick = () => {
    onOpen?.();
    modals.navigate('StationSelectModal', {
      ...picker,
      selectedStation: stationNamed(value, stations),
      handleStationChange: station => setValue(station.name),
      handleReturn: () => void setTimeout(() => triggerAccessibleFocus(accessibleRef)),
    });
  };

  return (
    <PickerField
      {...texts}
      accessibleRef={accessibleRef}
      leftIcon={picker.type === 'origin' ? 'location16' : 'destination16'}
      value={value}
      isValid={!!value}
      errorMessage={errorMessage}
      onPress={onPress ?? pick}
    />
  );
}

export type StationValues = { favouriteOrigin: string };

export function FavouriteOriginField() {
  const { label, placeholder } = useIntl().t('favourites.stationTab.originInput');

  return (
    <StationField
      fieldPath={useFieldPaths<StationValues>().favouriteOrigin}
      label={label}
      placeholder={placeholder}
      picker={{ type: 'origin', isFavoriteOrigin: true }}
    />
  );
}
