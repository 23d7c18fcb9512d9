import { Constants } from '@zenta/core';
import { ModalActions } from '#app/components/modals/ModalActions';
import { ModalSection } from '#app/components/modals/ModalSection';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Text } from '#app/design-system/primitives';
import { Button, Link, Modal } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';

export function AskAssistance() {
  const { t } = useIntl();
  const { goBack } = useModalNavigation();
  const texts = t('common.modal.askAssistance');

  return (
    <Modal noClose title={texts.title} headIconNames={['assistance48']}>
      <ModalSection title={texts.description1}>
        <Sentence
          start={texts.description2}
          link={texts.description3}
          address={Constants.URLS.KOVANTA}
        />
      </ModalSection>
      <ModalSection title={texts.description4}>
        <Sentence
          start={`${texts.description5} `}
          link={texts.description6}
          address={Constants.URLS.CONTACT}
        />
      </ModalSection>
      <ModalActions marginTop="xs">
        <Button label={t('common.cta.close')} onPress={() => goBack()} />
      </ModalActions>
    </Modal>
  );
}

function Sentence({ start, link, address }: Record<'start' | 'link' | 'address', string>) {
  const linkProps = {
    accessibilityRole: 'link',
    children: link,
    onPress: () => openOutsideIfAble(address),
  } as const;

  return (
    <>
      <Text>
        {start}
        <Link asText {...linkProps} />
      </Text>
      <RepeatedLink>
        <Link {...linkProps} />
      </RepeatedLink>
    </>
  );
}
