import { Link } from '../../design-system/links/Link';
import { useModalNavigation } from '../../design-system/navigation/useModalNavigation';
import { Box } from '../../design-system/primitives/Box';
import { useIntl } from '../../intl';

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
