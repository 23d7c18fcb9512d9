// What the pages are made of.
import { type PropsWithChildren, useState } from 'react';
import { Box, Row, Text } from '../design-system/primitives';
import { ScrollableContainer } from '../design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, useTheme } from '../design-system/styling';

export function Page({ children }: PropsWithChildren) {
  return (
    <ScrollableContainer padding="xs" testID="page">
      {children}
    </ScrollableContainer>
  );
}

type Props = PropsWithChildren<{
  title: string;
  /** What it stands on. White unless told. */
  ground?: 'white' | 'page' | 'primary';
  /** Leaves room for the errors that hang under inputs. */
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

/** Shows what a component last reported, to the eye and to a test. */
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
