import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { Link } from '#app/design-system/links/Link';
import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';

export function AfterSaleCancelLink({ title }: { title?: string }) {
  const { t } = useIntl();
  const { navigate } = useModalNavigation();
  // A revert does not stop a payment: the traveller would pay for a change that seems given up.
  const disabled = useSelector(Store.Payment.selectors.isPaymentSentSelector);

  return (
    <Box marginTop="s">
      <Link centered disabled={disabled} onPress={() => navigate('CancelAfterSaleModal')}>
        {title ?? t('common.cancelChange')}
      </Link>
    </Box>
  );
}
