import { useModalNavigation, useUserNavigation } from '#app/Hooks';
import { crashReports } from '#app/phone/crashes/crashReports';
import { queryParameter } from '../queryParameter';

const NO_REDIRECT =
  '[WARNING] redirect_uri is missing, change password modal wont close automatically';

/** An account of the single sign-on changes its password on a web page, any other in the app. */
export function usePasswordChange(pageUrl?: string) {
  const modals = useModalNavigation();
  const user = useUserNavigation();

  return () => {
    if (!pageUrl) return user.navigate('UpdatePassword');

    const lastAddress = queryParameter(pageUrl, 'redirect_uri');
    if (!lastAddress) crashReports.captureException(new Error(NO_REDIRECT));

    modals.navigate('WebViewModal', {
      uri: pageUrl,
      onShouldStartLoadWithRequest({ url, isTopFrame = true }) {
        if (!isTopFrame || url !== lastAddress) return true;
        modals.navigate('ConfirmUpdatePasswordModal');
        return false;
      },
    });
  };
}
