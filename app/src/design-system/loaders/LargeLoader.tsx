import { ActivityIndicator } from 'react-native';
import { Box } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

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
