import type { CommonTypes } from '@zenta/core';
import { useEffect, useRef } from 'react';
import { Button } from '../../design-system/buttons/Button';
import { useFormContext } from '../../design-system/form/Form';
import type { FieldPath } from '../../design-system/form/paths';
import { useField } from '../../design-system/form/useField';
import { useFieldAboveKeyboard } from '../../design-system/form/useFieldChain';
import { InputText } from '../../design-system/inputs/InputText';
import { Box } from '../../design-system/primitives';
import { useIntl } from '../../intl';

type Props = {
  fieldPath: FieldPath<string>;
  bookingStatus?: CommonTypes.RequestStatus;
  /** The booking is loading for another reason than a voucher. */
  isSubmittingBooking?: boolean;
  error?: string;
};

export function VoucherCodeInput({ fieldPath, bookingStatus, isSubmittingBooking, error }: Props) {
  const { t } = useIntl();
  const { value } = useField(fieldPath);
  const isLoading = bookingStatus === 'loading';
  useEmptyOnSuccess(bookingStatus);

  return (
    <InputText
      {...useFieldAboveKeyboard()}
      fieldPath={fieldPath}
      accessibilityLabel={t('cartSummary.enterCode')}
      placeholder={t('cartSummary.cta.enterHere')}
      autoCapitalize="characters"
      autoComplete="off"
      autoCorrect={false}
      hideValidIcon
      canSubmitWithReturnKey
      errorMessage={bookingStatus === 'error' ? error : undefined}
      rightComponent={
        <Box marginLeft="xxs">
          <Button
            submit
            small
            label={t('common.cta.use')}
            hitSlop={12}
            disabled={isLoading || !value}
            loading={isLoading ? !isSubmittingBooking : false}
          />
        </Box>
      }
    />
  );
}

/** A refused code stays in the field, to be corrected. */
function useEmptyOnSuccess(status: Props['bookingStatus']) {
  const form = useFormContext();
  const previous = useRef(status);

  useEffect(() => {
    if (previous.current === 'loading' && status === 'success') form.resetForm();
    previous.current = status;
  }, [form, status]);
}
