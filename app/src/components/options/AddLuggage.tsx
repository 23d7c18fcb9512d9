import { Box, Icon, RoundedBox, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export function AddLuggage({ onPress }: { onPress(): void }) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;

  return (
    <RoundedBox onPress={onPress}>
      <Row centeredAlign>
        <BagColumn marginRight="s" marginTop="xs">
          <Icon name="bag24" size={25} />
        </BagColumn>
        <Texts>
          <Text size="l" weight={500}>
            {t('packageSelection.addLuggage')}
          </Text>
          <Text>{t('packageSelection.withoutChangingSeat')}</Text>
        </Texts>
        <Icon name="arrowRight16" color={primary.main} />
      </Row>
    </RoundedBox>
  );
}

const BagColumn = styled(Box)`
  align-self: flex-start;
  width: 16px;
`;

const Texts = styled.View`
  flex: 1;
  row-gap: ${activeTheme.spaces.xxs}px;
`;
