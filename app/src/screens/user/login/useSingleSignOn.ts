import { Store, type UserTypes } from '@zenta/core';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import {
  useModalNavigation,
  useNavigationHelpers,
  useSalesNavigation,
  useUserNavigation,
} from '#app/Hooks';
import type { LoginParams, OptinChoices } from '#app/routes';
import { useAfterLogin } from './useAfterLogin';
import { useVarnLoginPopup } from './useVarnLoginPopup';

/** If the route names a login page, closes the login screen and opens that page instead. */
export function useSingleSignOn(params: LoginParams) {
  const { email = '', varnLoginPopupParams: page, fromInviteToConnect, funnelType } = params;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const sales = useSalesNavigation();
  const user = useUserNavigation();
  const { closeModal, isOpen } = useNavigationHelpers();
  const openPage = useVarnLoginPopup();
  const afterLogin = useAfterLogin(params);

  const returnToStart = () =>
    fromInviteToConnect
      ? sales.navigate('ContactForm', { funnelType })
      : user.navigate('CheckMailVarnConnect', { email, funnelType });

  const logIn = (values: UserTypes.UserAuthTypes.SingleSignOnLogin) => {
    user.navigate('Loader');
    dispatch(
      Store.User.actions.login(values, result => {
        if (!result.error && !result.cancelled) return afterLogin(result);
        // The customer has left the loader.
        if (!isOpen('User')) return;
        returnToStart();
        modals.navigate('FailedModal');
      }),
    );
  };

  const takeCode = (code: string) => {
    closeModal('WebViewModal');
    if (!page?.needCgu) return logIn({ code, email });
    modals.navigate('VarnConnectCguApprovals', {
      onSubmit: (optinChoices: OptinChoices) => logIn({ code, email, optinChoices }),
    });
  };

  const start = useEffectEvent(() => {
    if (!page) return;
    returnToStart();
    openPage(page.url, takeCode, () => modals.navigate('FailedModal'));
  });
  useEffect(() => start(), []);
}
