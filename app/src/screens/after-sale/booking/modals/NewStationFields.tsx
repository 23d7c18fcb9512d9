import type { AfterSaleTypes, APITypes } from '@zenta/core';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { PickerField } from '#app/components/search/PickerField';
import {
  focusFirstRefInErrorHandler,
  triggerAccessibleFocus,
} from '#app/design-system/accessibility/focus';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';

export type ChosenStations = Partial<Record<'origin' | 'destination', APITypes.StationRecord>>;

type Props = {
  booked: AfterSaleTypes.SelectedStations;
  stations: ChosenStations;
  onChange(stations: ChosenStations): void;
};

const STOPS_OF_THE_TRAIN = {
  mustChangeStations: true,
  hideAgglomeration: true,
  hideGeolocation: true,
  hideTopStations: true,
};

/** A field for each end of the trip at which the train no longer stops. */
export function NewStationFields({ booked, stations: { origin, destination }, onChange }: Props) {
  const { canUpdateDepartureStation, canUpdateArrivalStation } = booked;
  const { t } = useIntl();
  const { navigate } = useModalNavigation();
  const texts = t('common.modal.changeStations');
  const look = {
    leftIcon: 'location16',
    labelStyle: { color: useTheme().colors.common.black },
  } as const;
  const originRef = useRef<View>(null);
  const destinationRef = useRef<View>(null);
  const [originError, setOriginError] = useState<string>();

  const pickOrigin = () =>
    navigate('StationSelectModal', {
      ...STOPS_OF_THE_TRAIN,
      type: 'origin',
      selectedStation: origin,
      handleStationChange: station =>
        onChange({ origin: station, destination: booked.arrivalStation }),
      handleReturn: () => triggerAccessibleFocus(originRef),
    });

  const pickDestination = () => {
    if (!origin) {
      const errors = { origin: t('form.errors.mandatory') };
      setOriginError(errors.origin);
      return focusFirstRefInErrorHandler({ origin: originRef })(errors);
    }

    navigate('StationSelectModal', {
      ...STOPS_OF_THE_TRAIN,
      type: 'destination',
      originStation: origin,
      selectedStation: destination,
      handleStationChange: station => onChange({ origin, destination: station }),
      handleReturn: () => triggerAccessibleFocus(destinationRef),
    });
  };

  return (
    <Fields marginTop="s">
      {canUpdateDepartureStation ? (
        <PickerField
          {...look}
          {...texts.origin}
          accessibleRef={originRef}
          value={origin?.name}
          errorMessage={origin ? undefined : originError}
          onPress={pickOrigin}
        />
      ) : null}
      {canUpdateArrivalStation || !canUpdateDepartureStation ? (
        <PickerField
          {...look}
          {...texts.destination}
          accessibleRef={destinationRef}
          value={destination?.name}
          onPress={pickDestination}
        />
      ) : null}
    </Fields>
  );
}

const Fields = styled(Box)`
  row-gap: ${activeTheme.spaces.xs}px;
`;
