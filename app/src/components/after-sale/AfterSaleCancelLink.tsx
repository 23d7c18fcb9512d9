import { Link } from '#app/design-system/links/Link';
import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';

export function AfterSaleCancelLink({ title, disabled }: { title?: string; disabled?: boolean }) {
  const { t } = useIntl();
  const { navigate } = useModalNavigation();

  return (
    <Box marginTop="s">
      <Link centered disabled={disabled} onPress={() => navigate('CancelAfterSaleModal')}>
        {title ?? t('common.cancelChange')}
      </Link>
    </Box>
  );
}
