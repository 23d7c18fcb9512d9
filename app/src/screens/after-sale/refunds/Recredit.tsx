import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { useTheme } from '#app/design-system/styling';
import { Button, HTML, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { confirmRefundVoucher, fetchVouchers } = Store.AfterSale.actions;

/** What the back end says about a refund. */
export function Recredit({ navigation, route: { params } }: ModalProps<'RecreditModal'>) {
  const { title, content, iconName, onClose } = params;
  const { t } = useIntl();
  const { colors, font } = useTheme();
  // Centred here as well: a paragraph inside the content would end the one around it.
  const look = { fontSize: font.size.m, color: colors.common.black, textAlign: 'center' } as const;
  const dispatch = useDispatch();
  const accountStatus = useSelector(Store.User.selectors.userVouchersStatusSelector);

  const endRecredit = () => {
    dispatch(confirmRefundVoucher());
    if (accountStatus !== 'loading') dispatch(fetchVouchers());
  };

  const close = () => {
    if (onClose) return onClose();
    endRecredit();
    navigation.goBack();
  };

  // The escape gesture of a screen reader closes it too, and must not leave a stale list behind.
  return (
    <Modal noClose title={title} headIconNames={[iconName]} onClose={onClose ?? endRecredit}>
      <HTML source={{ html: `<p style="text-align: center">${content}</p>` }} baseStyle={look} />
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={close} />
      </ModalActions>
    </Modal>
  );
}
