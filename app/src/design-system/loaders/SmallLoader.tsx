import { ActivityIndicator } from 'react-native';
import { Box, type BoxProps, Row, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { useIsLate } from './useIsLate';

/** Appears only after a delay, so that a quick response causes no flash. */
export function SmallLoader({ active, ...props }: BoxProps & { active?: boolean }) {
  return active ? <LateLine {...props} /> : null;
}

const LateLine = (props: BoxProps) => (useIsLate() ? <LoadingLine {...props} /> : null);

export function LoadingLine(props: BoxProps) {
  const { t } = useIntl();
  const { main } = useTheme().colors.secondary;

  return (
    <Row centeredAlign centeredContent role="status" {...props}>
      <ActivityIndicator aria-hidden size="small" color={main} />
      <Box marginLeft="xxs">
        <Text color={main}>{`${t('misc.loading')} ...`}</Text>
      </Box>
    </Row>
  );
}
