import type { ReactNode } from 'react';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { Box, Row } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { color: string; onBack?: () => void; onClose?: () => void; children?: ReactNode };

export function HeadingBar({ color, onBack, onClose, children }: Props) {
  const { t } = useIntl();
  const button = { color, accessibilityLabel: t('common.cta.close'), testID: 'close-button' };

  return (
    <Row centeredAlign marginVertical="s" marginHorizontal="xs">
      <Side>
        {onBack ? <IconButton {...button} icon="arrowLeft16" size={24} onPress={onBack} /> : null}
      </Side>
      <Middle marginHorizontal="xxs">{children}</Middle>
      <Side>{onClose ? <IconButton {...button} icon="cross16" onPress={onClose} /> : null}</Side>
    </Row>
  );
}

// Both are rendered, even when empty, so that the title is centred.
const Side = styled.View`
  width: 24px;
  align-items: flex-end;
`;

const Middle = styled(Box)`
  flex: 1;
`;
