import { Box, Dividers, Text } from '#app/design-system/primitives';
import type { SpacingProps } from '#app/design-system/styling';

type TitleProps = SpacingProps & { color?: string; children: string };

export const SectionTitle = ({ color, children, ...spacing }: TitleProps) => (
  <Box {...spacing}>
    <Text uppercase size="xs" color={color}>
      {children}
    </Text>
  </Box>
);

export const DashedRule = (spacing: SpacingProps) => (
  <Box {...spacing}>
    <Dividers.DashedHorizontal />
  </Box>
);

export const withBirthDate = (name: string, birthDate?: string | null) =>
  birthDate ? `${name} - ${birthDate}` : name;
