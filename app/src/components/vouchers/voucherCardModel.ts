import { type APITypes, Constants, type i18nTypes } from '@zenta/core';
import dayjs from 'dayjs';

const STATUS_TITLES = {
  Recredited: 'recredited',
  Used: 'used',
  Expired: 'expired',
  Disabled: 'disabled',
  Pending: 'pending',
} as const;

type Context = {
  t: i18nTypes.I18n['t'];
  isLoading?: boolean;
  handleRecredit(code: string, associatedBookingNumber?: string): void;
};

/** What the right panel of a voucher's card says and offers. */
export function calculateRightContentProps(voucher: APITypes.Voucher, context: Context) {
  const { status, code, associatedBookingNumber } = voucher;
  const { t, isLoading, handleRecredit } = context;
  const texts = t('afterSale.vouchers');
  const date = dayjs(voucher.expirationDate).format(Constants.DATE_DISPLAY_FORMAT);
  const amount = voucher.amount?.toFixed(2).replace(/\.00$/, '').replace('.', ',');
  const canRecredit = status === 'Available' && voucher.refundableStatus;

  return {
    title:
      status === 'Available'
        ? t('afterSale.vouchers.until', { date })
        : texts[STATUS_TITLES[status]],
    content: voucher.statusMessage ?? '',
    amountContent: amount && t('afterSale.vouchers.amountContent', { amount }),
    button: canRecredit
      ? {
          name: texts.recreditButton,
          onPress: () => handleRecredit(code, associatedBookingNumber),
          isLoading,
        }
      : undefined,
  };
}

export type VoucherDetails = ReturnType<typeof calculateRightContentProps>;
