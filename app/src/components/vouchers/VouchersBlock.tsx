import type { APITypes, CommonTypes } from '@zenta/core';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { type AccessibleRef, triggerAccessibleFocus } from '#app/design-system/accessibility/focus';
import { takeKeyboardTo } from '#app/design-system/accessibility/keyboard';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Form, useForm } from '#app/design-system/form/Form';
import { useFieldAboveKeyboard } from '#app/design-system/form/useFieldChain';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { SmallLoader } from '#app/design-system/loaders/SmallLoader';
import { Box, Label, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { screenReader } from '#app/phone/accessibility/screenReader';
import { AppliedVouchers } from './AppliedVouchers';
import { type UserVoucher, UserVoucherCard } from './UserVoucherCard';
import { VoucherCodeInput } from './VoucherCodeInput';

type Status = CommonTypes.RequestStatus;

type Props = {
  /** Those on the booking. */
  vouchers: APITypes.BookingRecord['vouchers'];
  onAdd(code: string): void;
  onDelete(code: string): void;
  bookingStatus?: Status;
  error?: string;
  /** The back end has refused the code. Any other failure says nothing about it. */
  isVoucherRefused?: boolean;
  isSubmittingBooking?: boolean;
  /** Those of the account that can still be used. */
  userVouchers?: UserVoucher[];
  userVoucherStatus?: Status;
  hasMilitaryOrPolicePassenger?: boolean;
};

export function VouchersBlock({ bookingStatus, userVouchers = [], ...props }: Props) {
  const { t } = useIntl();
  const { ask, hasAsked } = useVoucherRequest(bookingStatus);
  const add = ask(props.onAdd);
  const form = useForm({
    initialValues: { voucherCode: '' },
    onSubmit: ({ voucherCode }) => voucherCode && add(voucherCode),
  });
  const field = useFieldAboveKeyboard();
  const blockRef = useFocusAfterChange(props.vouchers, field.accessibleRef);
  const failure = props.isVoucherRefused ? 'invalidVoucher' : 'uncheckedVoucher';
  const isLoadingUserVouchers = props.userVoucherStatus === 'loading';

  return (
    <>
      <SmallLoader active={isLoadingUserVouchers} marginBottom="xs" />
      {!isLoadingUserVouchers && userVouchers.length > 0 ? (
        <UserVouchers vouchers={userVouchers} onAdd={add} />
      ) : null}
      <View ref={blockRef} role="group" aria-label={t('cartSummary.enterCode')}>
        <Label aria-hidden>{t('cartSummary.enterCode')}</Label>
        <Form form={form}>
          <VoucherCodeInput
            fieldPath={form.paths.voucherCode}
            bookingStatus={bookingStatus}
            isSubmittingBooking={props.isSubmittingBooking}
            error={props.error || (hasAsked ? t(`form.errors.${failure}`) : undefined)}
            field={field}
          />
        </Form>
        <AppliedVouchers
          vouchers={props.vouchers}
          hasMilitaryOrPolicePassenger={props.hasMilitaryOrPolicePassenger}
          onDelete={ask(props.onDelete)}
        />
      </View>
    </>
  );
}

/**
 * An accepted code disables its button, and a removed voucher takes its button along: both would
 * lose the focus.
 */
function useFocusAfterChange(vouchers: Props['vouchers'], fieldRef?: AccessibleRef<object>) {
  const { l } = useIntl();
  const blockRef = useRef<View>(null);
  const knownCount = useRef(vouchers.length);

  useEffectOnChange(vouchers.length, () => {
    const added = vouchers.length - knownCount.current;
    const newest = vouchers.at(-1);
    knownCount.current = vouchers.length;

    if (added) takeKeyboardTo(blockRef.current);
    if (added < 0) triggerAccessibleFocus(fieldRef);
    if (added > 0 && newest)
      screenReader.announce(withPause(newest.code, `-${l('currency', newest.amount)}`));
  });

  return blockRef;
}

/**
 * Lets one voucher request run at a time, and knows whether the booking's last request was one:
 * any other failure of the booking says nothing about the code.
 */
function useVoucherRequest(bookingStatus?: Status) {
  const [hasAsked, setAsked] = useState(false);
  const [lastStatus, setLastStatus] = useState(bookingStatus);

  if (bookingStatus !== lastStatus) {
    setLastStatus(bookingStatus);
    if (bookingStatus === 'success') setAsked(false);
  }

  const ask = (request: (code: string) => void) => (code: string) => {
    if (bookingStatus === 'loading') return;
    setAsked(true);
    request(code);
  };

  return { ask, hasAsked };
}

function UserVouchers({ vouchers, onAdd }: { vouchers: UserVoucher[] } & Pick<Props, 'onAdd'>) {
  const { t } = useIntl();

  return (
    <Box marginBottom="s">
      <Label role="heading" aria-level={3}>
        {t('cartSummary.yourVouchers')}
      </Label>
      <Text size="s" color={useTheme().colors.grey.darker}>
        {t('cartSummary.voucherReusabilityInfo')}
      </Text>
      <Coupons wrapped marginTop="xs">
        {vouchers.map(voucher => (
          <UserVoucherCard key={voucher.code} voucherInfos={voucher} onAdd={onAdd} />
        ))}
      </Coupons>
    </Box>
  );
}

const Coupons = styled(Row)`
  align-items: flex-start;
  justify-content: space-between;
  gap: ${activeTheme.spaces.xs}px;
`;
