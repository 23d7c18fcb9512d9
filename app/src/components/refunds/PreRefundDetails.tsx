import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { calculatePrice } from '#app/components/tiles/TilePrice';
import { Button } from '#app/design-system/buttons/Button';
import { Box, Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { RefundPage } from './RefundPage';

type Props = {
  amount: number;
  voucherCode: string;
  isAdditionalFeesRefund: boolean;
  /** The address of the form is loading. */
  isOpening?: boolean;
  onContinue(): void;
};

export function PreRefundDetails({ amount, voucherCode, isOpening, onContinue, ...props }: Props) {
  const { t } = useIntl();
  const voucher = props.isAdditionalFeesRefund
    ? undefined
    : { text: t('afterSale.vouchers.voucherNumber.mobile'), underlinedText: voucherCode };

  return (
    <RefundPage iconName="creditCard48" title={t('preRefundDetails.title')}>
      <ColouredTile price={calculatePrice(amount)} {...voucher} />
      <Text centered>{t('preRefundDetails.content')}</Text>
      <Box marginTop="xs">
        <Button
          big
          testID="continue"
          label={t('common.continue')}
          loading={isOpening}
          onPress={() => onContinue()}
        />
      </Box>
    </RefundPage>
  );
}
