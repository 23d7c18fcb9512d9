import { Box, Text } from '#app/design-system/primitives';
import { type SpacingProps, useTheme } from '#app/design-system/styling';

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
