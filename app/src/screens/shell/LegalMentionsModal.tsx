import { Constants } from '@zenta/core';
import { Link } from '../../design-system/links/Link';
import { Text } from '../../design-system/primitives';
import { useTheme } from '../../design-system/styling';
import { useIntl } from '../../intl';
import { openOutside } from '../../design-system/links/openOutside';
import { InfoModal } from '../../components/modals/InfoModal';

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
