import type { APITypes } from '@zenta/core';
import dayjs from 'dayjs';
import { EmailInput } from '#app/components/account/EmailInput';
import { PickerField } from '#app/components/search/PickerField';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { type FieldPath, useField, useFieldManager } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { StationSelectParams } from '#app/routes';
import { SubmitWithSmallPrint } from './SubmitWithSmallPrint';

export type LostBooking = {
  origin?: APITypes.StationRecord;
  destination?: APITypes.StationRecord;
  departureDate?: APITypes.Day;
  email: string;
};

type Props = { paths: FieldPath<LostBooking> };

export function ForgottenBookingNumberForm({ paths }: Props) {
  const { emailAddress } = useIntl().t('afterSale.forgottenBookingNumber.form');
  const email = useField(paths.email);

  return (
    <Fields marginTop="s">
      <StationField paths={paths} type="origin" />
      <StationField paths={paths} type="destination" />
      <DateField paths={paths} />
      <EmailInput
        {...emailAddress}
        fieldPath={paths.email}
        autoComplete="email"
        canSubmitWithReturnKey
      />
      <SubmitWithSmallPrint disabled={!!email.shownError} />
    </Fields>
  );
}

function StationField({ paths, type }: Props & Pick<StationSelectParams, 'type'>) {
  const texts = useIntl().t('afterSale.forgottenBookingNumber.form');
  const modals = useModalNavigation();
  const origin = useField(paths.origin);
  const { value: station, setValue, errorMessage, accessibleRef } = useFieldManager(paths[type]);

  const pick = () => {
    // The picker lists the stations that the origin leads to, so it would be empty.
    if (type === 'destination' && !origin.value) return origin.setTouched();

    modals.navigate('StationSelectModal', {
      type,
      originStation: type === 'destination' ? origin.value : undefined,
      selectedStation: station,
      hideAgglomeration: true,
      hideTopStations: true,
      hideGeolocation: true,
      handleStationChange: setValue,
    });
  };

  return (
    <PickerField
      {...texts[type]}
      accessibleRef={accessibleRef}
      leftIcon="location16"
      value={station?.name}
      errorMessage={errorMessage}
      onPress={pick}
    />
  );
}

function DateField({ paths }: Props) {
  const { t } = useIntl();
  const modals = useModalNavigation();
  const {
    value: day,
    setValue,
    errorMessage,
    accessibleRef,
  } = useFieldManager(paths.departureDate);

  const pick = () =>
    modals.navigate('CalendarModal', {
      direction: 'outbound',
      selectedDate: { outbound: day },
      isAfterSales: true,
      allowPastDate: true,
      handleDateChange: ({ outbound }) => setValue(outbound),
    });

  return (
    <PickerField
      {...t('afterSale.forgottenBookingNumber.form.outboundDate')}
      accessibleRef={accessibleRef}
      leftIcon="calendarOutbound16"
      value={day ? dayjs(day).format(t('date.formats.short')) : undefined}
      errorMessage={errorMessage}
      onPress={pick}
    />
  );
}

const Fields = styled(Box)`
  gap: ${activeTheme.spaces.s}px;
`;
