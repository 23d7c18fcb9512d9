import { useIntl } from '#app/intl';
import { RefundResult } from '#app/ScreenContents';
import { useWayHome } from './useWayHome';

export function RefundSuccess() {
  const { title, voucher } = useIntl().t('refundSuccess');
  const goHome = useWayHome();

  return (
    <RefundResult iconName="cardSuccess48" title={title} content={voucher.content} onOk={goHome} />
  );
}

export function AdditionalFeesRefundSuccess() {
  const { title, additionalFees } = useIntl().t('refundSuccess');
  const goHome = useWayHome();

  return (
    <RefundResult
      iconName="cardSuccess48"
      title={title}
      content={[additionalFees.content]}
      onOk={goHome}
    />
  );
}

export function RefundFailure() {
  const { title, content } = useIntl().t('refundFailure');
  const goHome = useWayHome();

  return <RefundResult iconName="cardFail48" title={title} content={content} onOk={goHome} />;
}
