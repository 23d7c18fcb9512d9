import type { StyleProp, ViewStyle } from 'react-native';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { type SpacingProps } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { useTimeLeft } from './useTimeLeft';

export type CountdownProps = SpacingProps & {
  expiryTimestamp?: string | number | null;
  /** How many minutes before the expiry the warning appears. */
  duration: number;
  onComplete?: () => void;
  style?: StyleProp<ViewStyle>;
};

const MINUTE_MS = 60_000;
const COLON = ':';

export function Countdown({ expiryTimestamp, duration, onComplete, ...box }: CountdownProps) {
  const { message, minutes, seconds } = useIntl().t('common.sessionCountdown');
  const leftMs = useTimeLeft(expiryTimestamp, onComplete);
  if (!leftMs || leftMs >= duration * MINUTE_MS) return null;

  const left = new Date(leftMs);

  return (
    <Box accessible role="timer" marginHorizontal="xs" {...box}>
      <BadgeText badgeType="warning" padding="xxs">
        <Text centered>{message}</Text>
        <Row centeredContent marginTop="xxxs">
          <Amount value={left.getUTCMinutes()} unit={minutes} />
          <Box marginHorizontal="xxxs">
            <Digits>{COLON}</Digits>
          </Box>
          <Amount value={left.getUTCSeconds()} unit={seconds} />
        </Row>
      </BadgeText>
    </Box>
  );
}

const Amount = ({ value, unit }: { value: number; unit: string }) => (
  <Box>
    <Digits centered>{String(value).padStart(2, '0')}</Digits>
    <Text centered size="xs">
      {unit}
    </Text>
  </Box>
);

const Digits = styled(Text)`
  font-size: ${({ theme }) => theme.font.size.m + 2}px;
`;
