// The building blocks of the gallery's pages.
import { type PropsWithChildren, useState } from 'react';
import { Box, Row, Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

export function Page({ children }: PropsWithChildren) {
  return (
    <ScrollableContainer padding="xs" testID="page">
      {children}
    </ScrollableContainer>
  );
}

type Props = PropsWithChildren<{
  title: string;
  /** The background. White by default. */
  ground?: 'white' | 'page' | 'primary';
  /** Leaves space for the errors shown below inputs. */
  isRoomy?: boolean;
}>;

/** One component in its states, one under the other. Tests find it as the region of its title. */
export function Specimen({ title, ground = 'white', isRoomy, children }: Props) {
  const { common, grey, primary } = useTheme().colors;
  const grounds = { white: common.white, primary: primary.main };

  return (
    <Box role="region" aria-label={title} marginBottom="s">
      <Box marginBottom="xxs">
        <Text role="heading" aria-level={2} size="s" weight="bold" color={grey.darker}>
          {title}
        </Text>
      </Box>
      {ground === 'page' ? (
        <Stack>{children}</Stack>
      ) : (
        <Stack
          padding="xs"
          style={[{ backgroundColor: grounds[ground] }, isRoomy && { rowGap: 24 }]}
        >
          {children}
        </Stack>
      )}
    </Box>
  );
}

/** States side by side. */
export const Shelf = styled(Row)`
  flex-wrap: wrap;
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
`;

/** Shows what a component last reported, for people and for tests. */
export function useReport() {
  const [last, report] = useState('');
  const shown = last ? (
    <Text role="log" size="s" weight="medium">
      {last}
    </Text>
  ) : null;

  return [shown, report] as const;
}

const Stack = styled(Box)`
  row-gap: ${activeTheme.spaces.xs}px;
  border-radius: 12px;
`;
