import type { APITypes } from '@zenta/core';
import { useState } from 'react';
import { calculatePrice } from '#app/components/tiles/TilePrice';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { AMOUNT_PANEL_SIZE, VoucherAmountPanel } from './VoucherAmountPanel';
import { calculateRightContentProps } from './voucherCardModel';
import { VoucherDetailsPanel } from './VoucherDetailsPanel';

type Props = {
  voucherInfos?: APITypes.Voucher;
  disabled?: boolean;
  /** This voucher is being recredited. */
  isLoading?: boolean;
  handleRecredit(code: string, associatedBookingNumber?: string): void;
};

/** A voucher in the shape of a ticket. */
export function VoucherCard({ voucherInfos: voucher, disabled, isLoading, handleRecredit }: Props) {
  const { t } = useIntl();
  const [detailsHeight, setDetailsHeight] = useState(0);
  const price = calculatePrice(voucher?.remainingAmount);
  if (!voucher || !price) return null;

  return (
    <Ticket style={SHADOW}>
      <VoucherAmountPanel
        size={Math.max(detailsHeight, AMOUNT_PANEL_SIZE)}
        price={price}
        code={voucher.code}
        codeLabel={t(voucher.type === 'Discount' ? 'user.vouchers.discount' : 'user.vouchers.code')}
        disabled={disabled}
      />
      <VoucherDetailsPanel
        {...calculateRightContentProps(voucher, { t, isLoading, handleRecredit })}
        code={voucher.code}
        disabled={disabled}
        onHeight={setDetailsHeight}
      />
    </Ticket>
  );
}

const SHADOW = { boxShadow: '0 1px 5px rgba(0, 0, 0, 0.15)' };

// The left panel takes the right one's height. If the right one stretched, it could never shrink.
const Ticket = styled.View`
  flex-direction: row;
  align-items: flex-start;
  margin-bottom: ${activeTheme.spaces.xs}px;
  border-radius: 12px;
`;
