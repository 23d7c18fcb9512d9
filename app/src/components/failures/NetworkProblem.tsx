import type { APITypes } from '@zenta/core';
import { Button } from '#app/design-system/buttons/Button';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { useFailureText } from './useFailureText';

type Props = { cause: APITypes.Cause; onRefresh(): void };

/** Shown in place of whatever could not be loaded. */
export function NetworkProblem({ cause, onRefresh }: Props) {
  const { t } = useIntl();

  return (
    <Panel padding="s" role="alert">
      <Box marginVertical="s">
        <Text centered role="heading" size="l" weight={500}>
          {t('common.modal.networkError.title')}
        </Text>
      </Box>
      <Text centered>{useFailureText(cause)}</Text>
      <Box marginVertical="l">
        <Button label={t('common.cta.refresh')} icon="arrowCircle16" onPress={onRefresh} />
      </Box>
    </Panel>
  );
}

export const Panel = styled(Box)`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: center;
  justify-content: center;
  background-color: ${activeTheme.colors.common.white};
`;
