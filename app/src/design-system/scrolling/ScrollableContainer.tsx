import { hasHomeBar } from '#app/design-system/platformHelpers';
import { Box, type BoxProps } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { NO_BOUNCE, ScrollView } from './ScrollView';

/** The scrolling body of a page. Spaces and `style` are those of its content. */
export function ScrollableContainer(props: BoxProps & { backgroundColor?: string }) {
  const { colors } = useTheme();
  const { backgroundColor = colors.grey.background, ...content } = props;

  return (
    <ScrollView {...NO_BOUNCE} style={{ backgroundColor }}>
      <Content {...content} />
      <Box paddingBottom={hasHomeBar() ? 'xs' : 0} />
    </ScrollView>
  );
}

const Content = styled(Box)`
  flex-grow: 1;
`;
