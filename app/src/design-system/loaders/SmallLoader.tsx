import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { Box, type BoxProps, Row, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

const PATIENCE_MS = 1000;

/** Appears only after a delay, so that a quick response causes no flash. */
export function SmallLoader({ active, ...props }: BoxProps & { active?: boolean }) {
  return active ? <LateLine {...props} /> : null;
}

function LateLine(props: BoxProps) {
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return isLate ? <LoadingLine {...props} /> : null;
}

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
