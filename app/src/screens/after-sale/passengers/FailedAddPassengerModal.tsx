import { Constants } from '@zenta/core';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { ModalActions } from '#app/components/modals/ModalActions';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Text } from '#app/design-system/primitives';
import { Button, Link, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

export function FailedAddPassengerModal({ navigation }: ModalProps<'FailedAddPassengerModal'>) {
  const { t } = useIntl();
  const { goTo } = usePathNavigation();
  const texts = t('afterSale.addPassengers');
  const [advice, moreInformation, pageName] = texts.failedToFindSeat;
  const page = {
    href: Constants.URLS.ADD_CHILD_FAQ,
    webviewTitle: moreInformation,
    children: pageName,
  };

  return (
    <Modal noClose title={texts.failedToFindSeatTitle} headImageName="illuControleur">
      <Text centered>
        {`${advice}\n${moreInformation} `}
        <Link asText {...page} />
      </Text>
      <RepeatedLink>
        <Link {...page} />
      </RepeatedLink>
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={() => navigation.goBack()} />
        <Button
          outlined
          label={texts.backToBooking}
          onPress={() => goTo('details', { isExchangeTunnel: false })}
        />
      </ModalActions>
    </Modal>
  );
}
