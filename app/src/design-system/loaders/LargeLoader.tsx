import { ActivityIndicator } from 'react-native';
import { useIntl } from '../../intl';
import { Box } from '../primitives/Box';
import { useTheme } from '../styling';

/** Shown in place of content that is loading. */
export function LargeLoader() {
  const { t } = useIntl();
  const { grey } = useTheme().colors;

  return (
    <Box padding="l">
      <ActivityIndicator size="large" color={grey.darker} aria-label={t('misc.loading')} />
    </Box>
  );
}
