import { Constants } from '@zenta/core';
import { useFocusAccessibleRefOnScreenChange } from '#app/design-system/accessibility/focus';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { MenuRow } from './MenuRow';
import { SettingsPage } from './SettingsPage';
import { inApp } from './sitePages';

const { TERMS_AND_CONDITIONS, LINK_PRIVACY_POLICY } = Constants.URLS;

export function LegalInformation() {
  const texts = useIntl().t('moreTab');
  const modals = useModalNavigation();
  const firstRow = useFocusAccessibleRefOnScreenChange();

  const open = (titleKey: 'cgv' | 'confidentiality', address: string) =>
    modals.navigate('WebViewModal', {
      titleKey,
      title: texts[titleKey],
      uri: inApp(address),
      onShouldStartLoadWithRequest: () => true,
    });

  return (
    <SettingsPage>
      <MenuRow
        ref={firstRow}
        label={texts.cgv}
        icon="info24"
        onPress={() => open('cgv', TERMS_AND_CONDITIONS)}
      />
      <MenuRow
        isLast
        label={texts.confidentiality}
        icon="info24"
        onPress={() => open('confidentiality', LINK_PRIVACY_POLICY)}
      />
    </SettingsPage>
  );
}
