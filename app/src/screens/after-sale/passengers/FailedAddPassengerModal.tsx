import { Constants } from '@zenta/core';
import { usePathNavigation } from '../../../components/after-sale/pathNavigation';
import { ModalActions } from '../../../components/modals/ModalActions';
import { RepeatedLink } from '../../../design-system/accessibility/RepeatedLink';
import { Text } from '../../../design-system/primitives';
import { Button, Link, Modal } from '../../../DesignSystem';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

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
