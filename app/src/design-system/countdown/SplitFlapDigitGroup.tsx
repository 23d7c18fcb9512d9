import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { SplitFlapDigit } from './SplitFlapDigit';

export const ALL_DIGITS = ['9', '8', '7', '6', '5', '4', '3', '2', '1', '0'];
export const HOURS_DIGITS = ['2', '1', '0'];
export const MINUTES_DIGITS = ['5', '4', '3', '2', '1', '0'];
export const SECONDS_DIGITS = MINUTES_DIGITS;

const FIRST_DIGITS = {
  days: ALL_DIGITS,
  hours: HOURS_DIGITS,
  minutes: MINUTES_DIGITS,
  seconds: SECONDS_DIGITS,
};

export type DurationKind = keyof typeof FIRST_DIGITS;

export function SplitFlapDigitGroup({ duration, kind }: { duration: number; kind: DurationKind }) {
  const { t } = useIntl();
  const { colors } = useTheme();
  const unitSize = useCappedSize('xs');
  if (duration < 0) return null;

  const digits = `${duration}`.padStart(2, '0');
  const unit = t(`homepage.countdownTimer.${kind}`);

  return (
    <Group accessible role="img" accessibilityLabel={`${duration} ${unit}`}>
      <Row centeredAlign marginBottom="xxxs">
        <Bar />
        <SplitFlapDigit values={FIRST_DIGITS[kind]} value={digits.charAt(0)} />
        <Bar />
        <SplitFlapDigit values={ALL_DIGITS} value={digits.charAt(1)} />
        <Bar />
      </Row>
      <Text centered uppercase weight={500} color={colors.common.white} style={unitSize}>
        {unit}
      </Text>
    </Group>
  );
}

const Group = styled.View`
  align-items: center;
`;

const Bar = styled.View`
  width: 2px;
  height: 6px;
  border-radius: 1px;
  background-color: ${activeTheme.colors.common.white};
`;
