import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { Box } from './Box';
import { Icon } from './Icon';
import { Row } from './Row';
import { Text } from './Text';

export function PlatformLabel({ platform }: { platform: string }) {
  const { t } = useIntl();
  const { main } = useTheme().colors.primary;

  return (
    <Row centeredAlign>
      <Box paddingRight="xxxs">
        <Icon name="train16" size={12} color={main} />
      </Box>
      <Text size="xs" color={main}>
        {t('journeySearch.nextDepartureTripCard.serviceInfo.platformNumber', { platform })}
      </Text>
    </Row>
  );
}
