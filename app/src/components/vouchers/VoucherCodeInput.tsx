import type { CommonTypes } from '@zenta/core';
import { useEffect, useRef } from 'react';
import { Button } from '#app/design-system/buttons/Button';
import { useFormContext } from '#app/design-system/form/Form';
import type { FieldPath } from '#app/design-system/form/paths';
import { useField } from '#app/design-system/form/useField';
import type { useFieldAboveKeyboard } from '#app/design-system/form/useFieldChain';
import { InputText } from '#app/design-system/inputs/InputText';
import { Box, Row } from '#app/design-system/primitives';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

type Props = {
  fieldPath: FieldPath<string>;
  bookingStatus?: CommonTypes.RequestStatus;
  /** The booking is being confirmed: its "loading" is not about a voucher. */
  isSubmittingBooking?: boolean;
  error?: string;
  field: ReturnType<typeof useFieldAboveKeyboard>;
};

export function VoucherCodeInput({ fieldPath, bookingStatus, field, ...props }: Props) {
  const { isSubmittingBooking, error } = props;
  const { t } = useIntl();
  const { value } = useField(fieldPath);
  const isLoading = bookingStatus === 'loading';
  // In large type the button would leave no room for the code.
  const isStacked = useIsLargeType();
  useEmptyOnSuccess(bookingStatus);

  const button = (
    <Button
      submit
      small
      label={t('common.cta.use')}
      hitSlop={12}
      disabled={isLoading || !value}
      loading={isLoading ? !isSubmittingBooking : false}
    />
  );

  return (
    <>
      <InputText
        {...field}
        fieldPath={fieldPath}
        accessibilityLabel={t('cartSummary.enterCode')}
        placeholder={t('cartSummary.cta.enterHere')}
        autoTrimOnBlur
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        hideValidIcon
        canSubmitWithReturnKey
        errorMessage={bookingStatus === 'error' ? error : undefined}
        rightComponent={isStacked ? undefined : <Box marginLeft="xxs">{button}</Box>}
      />
      {isStacked ? (
        <Row centeredContent marginTop="xs">
          {button}
        </Row>
      ) : null}
    </>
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
