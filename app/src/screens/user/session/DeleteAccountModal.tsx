import { type CommonTypes, Constants, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfirmOrCancel } from '#app/components/modals/ConfirmOrCancel';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Box, Row, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { BadgeText, Link, Modal } from '#app/DesignSystem';
import { useModalNavigation, useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useLogoutPage } from './useLogout';

const { URLS } = Constants;
const { actions, selectors } = Store.User;

export function DeleteAccountModal({ navigation }: ModalProps<'DeleteAccountModal'>) {
  const texts = useIntl().t('user.deleteAccountModal');
  const { primary } = useTheme().colors;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const tabs = useRootTabNavigation();
  const afterLogoutPage = useLogoutPage();
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';
  const [deletion, setDeletion] = useState<'sent' | 'failed'>();
  const terms = { url: URLS.USER_ACCOUNT_CONNECT_CGU, label: texts.cguVARN };
  const privacy = { url: URLS.USER_ACCOUNT_CONNECT_DCP, label: texts.dcp };
  const isTooLateToCancel = isBusy && deletion === 'sent';

  const goHome = () => {
    // A logout by the customer would take the trips to come off the device.
    dispatch(actions.logoutByApp());
    tabs.navigate('SearchEngine', {});
  };
  const fail = (result: CommonTypes.CompletionResult) => {
    setDeletion('failed');
    // A customer who no longer sees this modal must not believe that the account is gone.
    if (!navigation.isFocused()) modals.navigate('ErrorModal', { cause: causeOf(result) });
  };
  const deleteAccount = () => {
    setDeletion('sent');
    dispatch(
      actions.deleteAccount(result => (hasFailed(result) ? fail(result) : afterLogoutPage(goHome))),
    );
  };

  return (
    <Modal noClose title={texts.title}>
      <Text centered>{texts.description}</Text>
      <Row centeredContent marginVertical="xxs">
        <OutsideLink url={URLS.USER_ACCOUNT_CGU} label={texts.cguZenta} />
      </Row>
      <Text centered color={primary.main}>
        <OutsideLink {...terms} asText />
        {texts.and}
        <OutsideLink {...privacy} asText />
      </Text>
      <RepeatedLink>
        <OutsideLink {...terms} />
      </RepeatedLink>
      <RepeatedLink>
        <OutsideLink {...privacy} />
      </RepeatedLink>
      {deletion === 'failed' ? <Failure /> : null}
      <Box marginTop="s">
        <ConfirmOrCancel
          confirmLabel={texts.confirm}
          cancelLabel={texts.cancel}
          isBusy={isBusy}
          isTooLateToCancel={isTooLateToCancel}
          onConfirm={deleteAccount}
        />
      </Box>
    </Modal>
  );
}

function Failure() {
  const { message, link } = useIntl().t('user.deleteAccountModal.error');
  const { dark } = useTheme().colors.secondary;
  const form = { url: URLS.DELETE_ACCOUNT_ZENTA, label: link, color: dark };

  return (
    <BadgeText badgeType="error" marginTop="xs" paddingTop="xxs" paddingBottom="xxs">
      <Text color={dark}>
        {`${message} `}
        <OutsideLink {...form} asText />.
      </Text>
      <RepeatedLink>
        <OutsideLink {...form} />
      </RepeatedLink>
    </BadgeText>
  );
}

type LinkProps = { url: string; label: string; color?: string; asText?: boolean };

function OutsideLink({ url, label, ...look }: LinkProps) {
  return (
    <Link {...look} centered accessibilityRole="link" onPress={() => openOutsideIfAble(url)}>
      {label}
    </Link>
  );
}
