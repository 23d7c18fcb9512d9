import { Box } from '../primitives/Box';
import { Text } from '../primitives/Text';
import { type SpacingProps, useTheme } from '../styling';

export function BoardingReminder({
  boardingInfo,
  ...spacing
}: SpacingProps & { boardingInfo?: string }) {
  const { colors } = useTheme();

  return (
    <Box {...spacing}>
      <Text size="s" color={colors.secondary.dark}>
        {boardingInfo}
      </Text>
    </Box>
  );
}
