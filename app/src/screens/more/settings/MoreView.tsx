import { Constants } from '@zenta/core';
import {
  FocusOnTabPress,
  useFocusAccessibleRefOnScreenChange,
} from '#app/design-system/accessibility/focus';
import { Row } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { CropedZentaLogo, Link, StatusBar } from '#app/DesignSystem';
import {
  useModalNavigation,
  useMoreNavigation,
  useNavigationHelpers,
  useRootTabNavigation,
} from '#app/Hooks';
import { useIntl } from '#app/intl';
import { fireAndForget } from '#app/phone/fireAndForget';
import { links } from '#app/phone/web/links';
import { DebugBlock } from './DebugBlock';
import { MenuRow } from './MenuRow';
import { SettingsPage } from './SettingsPage';
import { inApp, isHomeEditoUrl } from './sitePages';

const { URLS } = Constants;

export function MoreView() {
  const texts = useIntl().t('moreTab');
  const { grey } = useTheme().colors;
  const tabs = useRootTabNavigation();
  const more = useMoreNavigation();
  const openPage = useOpenSitePage();
  const firstRow = useFocusAccessibleRefOnScreenChange();

  return (
    <>
      <FocusOnTabPress target={firstRow} />
      <StatusBar color="white" />
      <CropedZentaLogo isAccessible withWhiteBackground />
      <SettingsPage>
        <MenuRow
          ref={firstRow}
          label={texts.faq}
          icon="question24"
          onPress={() => openPage('faq', URLS.FAQ_LINK)}
        />
        <MenuRow
          label={texts.legalInfos}
          icon="info24"
          onPress={() => more.navigate('LegalInformation')}
        />
        <MenuRow
          label={texts.live}
          icon="time24"
          onPress={() => tabs.navigate('TrafficInfo', { screen: 'TrafficInfo' })}
        />
        <MenuRow
          label={texts.booking}
          icon="ticket24"
          onPress={() => tabs.navigate('MyBookings')}
        />
        <MenuRow
          label={texts.newsletter}
          icon="mail24"
          onPress={() => openPage('newsletter', URLS.NEWSLETTER)}
        />
        <MenuRow
          isLast
          label={texts.settings}
          icon="settings24"
          onPress={() => more.navigate('Settings')}
        />
        <DebugBlock />
        <Row centeredContent paddingVertical="xs">
          <Link
            accessibilityRole="link"
            color={grey.darker}
            rightIconName="dropdownRight8"
            iconSize={8}
            onPress={() =>
              fireAndForget(openAccessibilityPage, 'The accessibility page could not open')
            }
          >
            {texts.accessibility}
          </Link>
        </Row>
      </SettingsPage>
    </>
  );
}

/** The site's link to its own home page closes the page: the app is the home here. */
function useOpenSitePage() {
  const { t } = useIntl();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();

  return (titleKey: 'faq' | 'newsletter', address: string) =>
    modals.navigate('WebViewModal', {
      titleKey,
      title: t(`moreTab.${titleKey}`),
      uri: inApp(address),
      onShouldStartLoadWithRequest({ url }) {
        if (isHomeEditoUrl(url)) closeModal('WebViewModal');
        return !isHomeEditoUrl(url);
      },
    });
}

async function openAccessibilityPage() {
  const address = inApp(URLS.ACCESSIBILITY_CONDITIONS);
  if (await links.canOpen(address)) await links.open(address);
  else console.warn(`Don't know how to open this URL: ${address}`);
}
