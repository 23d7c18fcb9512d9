import { useNavigation } from '@react-navigation/native';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useBookingReturn } from './useBookingReturn';

export function RegistrationErrorModal({ route }: ModalProps<'RegistrationErrorModal'>) {
  return route.params.type === 'buyer' ? <BuyerError /> : <SellerError />;
}

/** Both buttons lead to the form, which is still filled in below. */
function BuyerError() {
  const { title, content, retry, cancel } = useIntl().t('common.modal.buyerRegistration');
  const navigation = useNavigation();

  return (
    <ResaleDialog icon="notHappy24" title={title} paragraphs={content}>
      <Button label={retry} onPress={() => navigation.goBack()} />
      <Button outlined label={cancel} onPress={() => navigation.goBack()} />
    </ResaleDialog>
  );
}

function SellerError() {
  const { title, content, understood } = useIntl().t('common.modal.sellerRegistration');

  return (
    <ResaleDialog icon="notHappy24" title={title} paragraphs={content}>
      <Button label={understood} onPress={useBookingReturn()} />
    </ResaleDialog>
  );
}
