import { TrainHeader } from '#app/components/account/TrainHeader';
import { useCreateAccount } from '#app/components/account/useCreateAccount';
import { useTheme } from '#app/design-system/styling';
import { ScrollView } from '#app/DesignSystem';
import { useSalesNavigation, useUserNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { MyAccountRoutes } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';

/** What a traveller who is not logged in sees in place of the account. */
export function Features({ route }: { route: { params?: MyAccountRoutes['Features'] } }) {
  const { fromInviteToConnect, funnelType } = route.params ?? {};
  const { t } = useIntl();
  const { common } = useTheme().colors;
  const sales = useSalesNavigation();
  const user = useUserNavigation();
  const createAccount = useCreateAccount();

  const logIn = () =>
    fromInviteToConnect
      ? sales.navigate('CheckMailVarnConnect', { fromInviteToConnect, funnelType })
      : user.navigate('CheckMailVarnConnect', { funnelType });

  return (
    <>
      <TrainHeader
        withAnimation
        withDisplayTrain
        title={t('user.features.heading')}
        allowFontScaling={false}
        noStatusBar={fromInviteToConnect}
      />
      <ScrollView style={{ backgroundColor: common.white }}>
        <ScreenContents.Features onLogin={logIn} onSignUp={createAccount} />
      </ScrollView>
    </>
  );
}
