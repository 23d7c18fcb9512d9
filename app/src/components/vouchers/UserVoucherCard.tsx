import { type APITypes, Constants } from '@zenta/core';
import { View } from 'react-native';
import { calculatePrice } from '#app/components/tiles/TilePrice';
import { getMomentTzDate, useIntl } from '#app/intl';
import { VoucherCoupon, VoucherCouponFooter } from './VoucherCoupon';

export type UserVoucher = Pick<APITypes.Voucher, 'code' | 'remainingAmount' | 'expirationDate'>;

type Props = { voucherInfos: UserVoucher; onAdd(code: string): void };

const SIZE = 136;

export function UserVoucherCard({ voucherInfos, onAdd }: Props) {
  const { code, remainingAmount, expirationDate } = voucherInfos;
  const { t } = useIntl();
  const price = calculatePrice(remainingAmount);
  if (!price) return null;

  const date = getMomentTzDate(expirationDate).format(Constants.DATE_DISPLAY_FORMAT);

  return (
    <View style={RAISED}>
      <VoucherCoupon
        size={SIZE}
        price={price}
        code={code}
        buttonLabel={t('common.cta.activate')}
        onButtonPress={() => onAdd(code)}
      />
      <VoucherCouponFooter size={SIZE} content={t('afterSale.vouchers.until', { date })} />
    </View>
  );
}

const RAISED = { borderRadius: 12, boxShadow: '0 1px 5px rgba(0, 0, 0, 0.15)' };
