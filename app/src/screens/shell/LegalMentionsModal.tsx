import { Constants } from '@zenta/core';
import { InfoModal } from '#app/components/modals/InfoModal';
import { openOutside } from '#app/design-system/links/openOutside';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Link } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

const { MOBILITY_MAIL_ADDRESS, LINK_PRIVACY_POLICY } = Constants.URLS;

export function LegalMentionsModal() {
  const texts = useIntl().t('common.modal.legalMentions');
  const { colors } = useTheme();

  return (
    <InfoModal noClose title={texts.title} headIconNames={['info48']}>
      <Text size="s" color={colors.grey.darker}>
        {texts.description1}
        <Link
          asText
          size="s"
          weight={300}
          onPress={() => openOutside(`mailto:${MOBILITY_MAIL_ADDRESS}`)}
        >
          {MOBILITY_MAIL_ADDRESS}
        </Link>
        {texts.description2}
        <Link
          asText
          size="s"
          weight={300}
          href={LINK_PRIVACY_POLICY}
          webviewTitle={texts.link}
          hideZentaHeader
        >
          {texts.link}
        </Link>
      </Text>
    </InfoModal>
  );
}
