import { TravelRecap } from '#app/components/cart-summary/TravelRecap';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Text } from '#app/design-system/primitives';
import { Button, Form, InputText, Modal } from '#app/DesignSystem';
import { useIsMounted, useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { isHighSpeed } from './trainKind';
import { useSalesOpeningForm } from './useSalesOpeningForm';

/** Asks for the address to write to when a train goes on sale. */
export function SalesOpeningRegistrationModal({
  navigation,
  route,
}: ModalProps<'SalesOpeningRegistrationModal'>) {
  const { service, setIsRegistered } = route.params;
  const { t } = useIntl();
  const { closeModal } = useNavigationHelpers();
  const kind = isHighSpeed(service) ? 'highSpeed' : 'zentaSlow';
  const { title, description } = t(`common.modal.salesOpeningNotification.${kind}`);

  const isMounted = useIsMounted();
  const { form, alreadyRegistered } = useSalesOpeningForm(service, () => {
    setIsRegistered(true);
    // By now, the form of another train may be open.
    if (isMounted()) closeModal('SalesOpeningRegistrationModal');
  });

  return (
    <Modal noClose title={title} headIconNames={['bell48']}>
      <Text centered>{description.join('\n\n')}</Text>
      <Box marginTop="s" marginBottom="xs">
        <TravelRecap
          direction="outbound"
          segments={service.segments}
          date={service.departureStation.departureTimestamp ?? service.serviceDate}
          total={service.vedereviro?.vedereviroPrices?.total}
          hidePrice
          hideCo2Message
        />
      </Box>
      <Form form={form}>
        <InputText
          fieldPath={form.paths.email}
          label={t('form.emailAddress.label')}
          placeholder={t('form.emailAddress.placeholder')}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          autoTrimOnBlur
          canSubmitWithReturnKey
          onChangeText={text => form.setValues({ email: text.toLowerCase() })}
          errorMessage={alreadyRegistered ? t('form.errors.alreadyRegistered') : undefined}
        />
        <ModalActions marginTop="m">
          <Button submit loadingIsManagedByForm label={t('common.cta.validate')} />
          <Button outlined label={t('common.cta.giveUp')} onPress={() => navigation.goBack()} />
        </ModalActions>
      </Form>
    </Modal>
  );
}
