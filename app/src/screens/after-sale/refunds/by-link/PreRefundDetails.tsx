import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useCause } from '#app/components/failures/useCause';
import { useRequest } from '#app/components/requests/useRequest';
import { PageLoader } from '#app/design-system/loaders/PageLoader';
import {
  useAfterSalesNavigation,
  useEffectOnChange,
  useLatest,
  useModalNavigation,
  useRequestEnd,
  useUntilInFront,
} from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { AfterSalesRoutes, AfterSalesScreenProps } from '#app/routes';
import { PreRefundDetails as Details } from '#app/ScreenContents';
import { callbackBaseOf, callbackUrls, type ResultRoute, watchRefundForm } from './refundForm';
import { useWayHome } from './useWayHome';

const { actions, selectors } = Store.AfterSale;

export function PreRefundDetails({ route: { params } }: AfterSalesScreenProps<'PreRefundDetails'>) {
  const details = useRefundDetails(params);
  if (!params?.token || !details) return <PageLoader />;

  return (
    <Refund
      token={params.token}
      amount={details.amount ?? 0}
      voucherCode={details.voucherCode ?? ''}
      isAdditionalFeesRefund={details.isAdditionalFeesRefund ?? false}
    />
  );
}

const detailsFailureSelector = (state: CommonTypes.RootState) =>
  selectors.refundDetailsErrorSelector(state)?.message;

/** The details of this very link, never those that the store still holds of the one before. */
function useRefundDetails(link: AfterSalesRoutes['PreRefundDetails']) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const goHome = useWayHome();
  const status = useSelector(selectors.refundDetailsStatusSelector);
  const details = useSelector(selectors.refundDetailsDataSelector);
  const message = useSelector(selectors.refundDetailsModalSelector);
  const cause = useCause(detailsFailureSelector);
  const [loadedLink, setLoadedLink] = useState<typeof link>();
  const untilInFront = useUntilInFront();
  const newestLink = useLatest(link);

  /** The page has nothing else to show, so `open` waits for a traveller who looks at another one. */
  async function onceInFront(open: () => void) {
    await untilInFront();
    if (newestLink.current === link) open();
  }
  const showFailure = (cause: APITypes.Cause) =>
    void onceInFront(() => modals.navigate('ErrorModal', { cause, onClose: goHome }));

  // Also for the same token again: its refund may have been paid since.
  useEffectOnChange(link, () => {
    if (link?.token) dispatch(actions.fetchPreRefundDetails(link.token));
    else showFailure('rules');
  });

  useRequestEnd(status, () => {
    setLoadedLink(link);
    if (status === 'error') showFailure(cause);
    if (status !== 'success' || !message) return;

    void onceInFront(() =>
      modals.navigate('RecreditModal', {
        title: message.titreModal ?? '',
        content: message.contenuModal ?? '',
        iconName: message.iconNameModal,
        onClose: goHome,
      }),
    );
  });

  return status === 'success' && loadedLink === link ? details : undefined;
}

type Props = {
  token: string;
  amount: number;
  voucherCode: string;
  isAdditionalFeesRefund: boolean;
};

function Refund({ token, ...details }: Props) {
  const { getCurrentLocale } = useIntl();
  const request = useRequest();
  const modals = useModalNavigation();
  const afterSales = useAfterSalesNavigation();
  const [isOpening, setIsOpening] = useState(false);

  const showResult = (route: ResultRoute) => {
    // Going back must not offer a refund that has been paid.
    if (route !== 'RefundFailure') afterSales.replace(route);
    afterSales.navigate(route);
  };

  const openForm = async () => {
    const base = callbackBaseOf(getCurrentLocale());
    const form = { token, ...callbackUrls(base, details.isAdditionalFeesRefund) };

    setIsOpening(true);
    const result = await request(done => actions.getRefundFormLink(form, done));
    setIsOpening(false);

    if (hasFailed(result)) modals.navigate('ErrorModal', { cause: causeOf(result) });
    else if (result.data?.url)
      modals.navigate('WebViewModal', {
        uri: result.data.url,
        ...watchRefundForm(base, showResult),
      });
  };

  return <Details {...details} isOpening={isOpening} onContinue={openForm} />;
}
