import { Constants } from '@zenta/core';
import type { Ref } from 'react';
import type { View } from 'react-native';
import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { AccordionDropdown } from '#app/design-system/folding/AccordionDropdown';
import { Link } from '#app/design-system/links/Link';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { useUserNavigation } from '#app/design-system/navigation/nestedNavigation';
import { Box, Text } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  userPreferencesIsKnown?: boolean;
  openedContentRef?: Ref<View>;
  touchableRef?: Ref<View>;
  onChange?: (isOpen: boolean) => void;
};

const LINK = { asText: true, size: 's', weight: 'normal', accessibilityRole: 'link' } as const;

export function LegalNotice({ userPreferencesIsKnown, ...accordion }: Props) {
  const { t } = useIntl();

  return (
    <AccordionDropdown noBlock label={t('contactForm.disclaimer.title')} {...accordion}>
      {userPreferencesIsKnown ? <PreferencesReminder /> : null}
      <DataProtection />
    </AccordionDropdown>
  );
}

function PreferencesReminder() {
  const { t } = useIntl();
  const { navigate } = useUserNavigation();
  const [reminder, tabName, end] = t('contactForm.disclaimer.userPreferencesIsKnownContent');

  const accountLink = (
    <Link {...LINK} onPress={() => navigate('UpdateAccount')}>
      {tabName}
    </Link>
  );

  return (
    <Box marginBottom="xxs">
      <Paragraph size="s">
        {reminder}
        {accountLink}
        {end}
      </Paragraph>
      <RepeatedLink>{accountLink}</RepeatedLink>
    </Box>
  );
}

function DataProtection() {
  const { t } = useIntl();
  const { USER_ACCOUNT_CGU_MOBILE, LINK_PRIVACY_POLICY, LINK_LEGALS_INFOS } = Constants.URLS;
  const [statement, charter, toTerms, terms, end] = t('contactForm.disclaimer.disclaimerContent');

  const termsLink = (
    <Link {...LINK} onPress={() => openOutsideIfAble(USER_ACCOUNT_CGU_MOBILE)}>
      {terms}
    </Link>
  );
  const privacyLink = (
    <Link {...LINK} href={LINK_PRIVACY_POLICY} webviewTitle={charter} hideZentaHeader>
      {charter}
    </Link>
  );

  return (
    <Box marginBottom="xs">
      <Paragraph size="s">
        {statement}
        {privacyLink}
        {toTerms}
        {termsLink}
        {end}
      </Paragraph>
      <RepeatedLink>{termsLink}</RepeatedLink>
      <RepeatedLink>{privacyLink}</RepeatedLink>
      <AccessibleOnlyView>
        <Link {...LINK} href={LINK_LEGALS_INFOS} webviewTitle={end} hideZentaHeader>
          {end}
        </Link>
      </AccessibleOnlyView>
    </Box>
  );
}

const Paragraph = styled(Text)`
  line-height: ${({ theme }) => (theme.font.size.s * 4) / 3}px;
`;
