import { Box } from '#app/design-system/primitives/Box';
import { Text } from '#app/design-system/primitives/Text';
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
