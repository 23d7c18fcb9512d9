import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useAfterSalesNavigation, useSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

/** Says that one train of the trip is booked on a bench, whose seat cannot be chosen. */
export function ChooseSeat({ navigation, route: { params } }: ModalProps<'ChooseSeatModal'>) {
  const texts = useIntl().t('common.modal.seatMap');
  const sales = useSalesNavigation();
  const afterSales = useAfterSalesNavigation();
  const { isAfterSale, isExchangeTunnel } = params;

  const skip = () =>
    isAfterSale
      ? afterSales.navigate('CartSummary', { isExchangeTunnel })
      : sales.navigate('CartSummary', {});

  return (
    <Modal noClose title={texts.title} headImageName="coupleSeat">
      <Text centered>{texts.bookingWithBenchDescription}</Text>
      <ModalActions marginTop="s">
        <Button label={texts.choose} onPress={() => navigation.goBack()} />
        <Button outlined label={texts.doNotChoose} onPress={skip} />
      </ModalActions>
    </Modal>
  );
}
