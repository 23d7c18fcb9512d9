import { Button } from '../../design-system/buttons/Button';
import { Box, Text } from '../../design-system/primitives';
import { useIntl } from '../../intl';
import { ColouredTile } from '../tiles/ColouredTile';
import { calculatePrice } from '../tiles/TilePrice';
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
