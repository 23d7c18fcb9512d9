import { Button } from '#app/design-system/buttons/Button';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export function TrafficInfoNoResult({ goBack }: { goBack(): void }) {
  const { t } = useIntl();
  const { secondary } = useTheme().colors;

  return (
    <Card paddingVertical="l" paddingHorizontal="xs" marginVertical="s" marginHorizontal="xs">
      <Image name="illuErreur" width={124} height={200} />
      <Text centered weight={500} color={secondary.main}>
        {t('trafficInfo.journeyList.noResult')}
      </Text>
      <Text centered weight={300} size="s">
        {t('trafficInfo.journeyList.modifyCriteria')}
      </Text>
      <CentredButton label={t('noResult.button')} onPress={() => goBack()} />
    </Card>
  );
}

const Card = styled(Box)`
  align-items: center;
  row-gap: ${activeTheme.spaces.s}px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.common.white};
`;

const CentredButton = styled(Button)`
  align-self: center;
`;
