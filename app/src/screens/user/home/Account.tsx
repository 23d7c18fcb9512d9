import { Store, Utils } from '@zenta/core';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useSelector } from 'react-redux';
import { TrainHeader } from '#app/components/account/TrainHeader';
import { FocusOnTabPress } from '#app/design-system/accessibility/focus';
import styled, { activeTheme } from '#app/design-system/styling';
import { Button, Link, ScrollableContainer } from '#app/DesignSystem';
import { useModalNavigation, useWhiteNavigationBarColor } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { useAccountUpToDate } from '../useAccountReload';
import { AccountCompletion } from './AccountCompletion';
import { AccountMenu } from './AccountMenu';

const { selectors } = Store.User;

export function Account() {
  const { t } = useIntl();
  const modals = useModalNavigation();
  const headingRef = useRef<View>(null);
  const name = useSelector(selectors.userFirstNameSelector) ?? '';
  const { rate } = useSelector(selectors.userAccountCompletionSelector);
  const hasOutage = useSelector(selectors.hasAccountPVXOutageSelector);
  useAccountUpToDate();
  useWhiteNavigationBarColor();

  return (
    <>
      <FocusOnTabPress target={headingRef} />
      <TrainHeader
        withAnimation
        withDisplayTrain
        bigTitle={t(`user.account.hello.${Utils.date.getCurrentGreetingKey()}`, { name })}
        subtitle={t('user.account.welcome')}
        completionRate={rate}
        accessibleRef={headingRef}
      />
      <Page padding="xs">
        <AccountCompletion />
        <AccountMenu />
        {hasOutage ? null : (
          <>
            <Button
              big
              block
              outlined
              icon="outdoor24"
              label={t('user.menu.logout')}
              onPress={() => modals.navigate('UserDisconnectModal')}
            />
            <Link centered onPress={() => modals.navigate('DeleteAccountModal')}>
              {t('user.account.deleteAccount.link')}
            </Link>
          </>
        )}
      </Page>
    </>
  );
}

const Page = styled(ScrollableContainer)`
  gap: ${activeTheme.spaces.xs}px;
`;
