import { Button } from '#app/design-system/buttons/Button';
import { Box, type IconName, Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { RefundPage } from './RefundPage';

type Props = { iconName: IconName; title: string; content: readonly string[]; onOk(): void };

export function RefundResult({ iconName, title, content, onOk }: Props) {
  const { t } = useIntl();

  return (
    <RefundPage iconName={iconName} title={title}>
      {content.map(line => (
        <Text key={line} centered>
          {line}
        </Text>
      ))}
      <Box marginTop="xs">
        <Button big label={t('common.cta.ok')} onPress={() => onOk()} />
      </Box>
    </RefundPage>
  );
}
