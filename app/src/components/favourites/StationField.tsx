import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useFieldPaths } from '../../design-system/form/Form';
import type { Path } from '../../design-system/form/paths';
import { useFieldManager } from '../../design-system/form/useFieldManager';
import { triggerAccessibleFocus } from '../../design-system/accessibility/focus';
import { useModalNavigation } from '../../design-system/navigation';
import { useIntl } from '../../intl';
import type { StationSelectParams } from '../../routes';
import { PickerField } from '../search/PickerField';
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
