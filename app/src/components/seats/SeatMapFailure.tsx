import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/design-system/buttons/Button';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export function SeatMapFailure({ onRetry, onSkip }: { onRetry(): void; onSkip?(): void }) {
  const { t } = useIntl();

  return (
    <Centred padding="s" role="alert">
      <Image name="illuErreur" width={75} height={120} />
      <Text centered>{t('seatMap.loadFailed')}</Text>
      <ModalActions>
        <Button label={t('common.cta.refresh')} icon="arrowCircle16" onPress={onRetry} />
        {onSkip ? <Button outlined label={t('seatMap.skip')} onPress={onSkip} /> : null}
      </ModalActions>
    </Centred>
  );
}

const Centred = styled(Box)`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: ${activeTheme.spaces.s}px;
`;
