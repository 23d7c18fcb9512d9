import type { PropsWithChildren } from 'react';
import { Icon, type IconName, Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

type Props = PropsWithChildren<{ iconName: IconName; title: string }>;

/** A white page with an icon and a heading, and its children centred in a column. */
export function RefundPage({ iconName, title, children }: Props) {
  const { common, primary, secondary } = useTheme().colors;

  return (
    <ScrollableContainer padding="s" backgroundColor={common.white}>
      <Column>
        <Icon name={iconName} size={48} color={primary.main} fill={secondary.main} />
        <Text role="heading" centered size="l" weight={500}>
          {title}
        </Text>
        {children}
      </Column>
    </ScrollableContainer>
  );
}

const Column = styled.View`
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
  margin-top: ${activeTheme.spaces.s}px;
`;
