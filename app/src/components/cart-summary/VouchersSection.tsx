import type { ComponentProps } from 'react';
import { VouchersBlock } from '#app/components/vouchers/VouchersBlock';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { Box, RoundedBox, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type BlockProps = ComponentProps<typeof VouchersBlock>;

export type VouchersSectionProps = Partial<Omit<BlockProps, 'onAdd' | 'onDelete' | 'error'>> & {
  onAddVoucher?(code: string): void;
  onDeleteVoucher?(code: string): void;
  voucherError?: string;
  hasLargeFamilyDiscountCard?: boolean;
};

/** Drawn only where vouchers can be added and removed. */
export function VouchersSection(props: VouchersSectionProps) {
  const { vouchers, onAddVoucher, onDeleteVoucher } = props;
  const texts = useIntl().t('cartSummary');
  const { grey } = useTheme().colors;
  if (!vouchers || !onAddVoucher || !onDeleteVoucher) return null;

  return (
    <Box marginTop="l">
      <SectionHeader title={texts.voucherTitle} />
      {props.hasLargeFamilyDiscountCard ? (
        <Box marginBottom="xs">
          {[texts.voucherInfo1, texts.voucherInfo2].map(note => (
            <Text key={note} centered size="s" color={grey.darker}>
              {note}
            </Text>
          ))}
        </Box>
      ) : null}
      <RoundedBox paddingBottom="s">
        <VouchersBlock
          {...props}
          vouchers={vouchers}
          onAdd={onAddVoucher}
          onDelete={onDeleteVoucher}
          error={props.voucherError}
        />
      </RoundedBox>
    </Box>
  );
}
