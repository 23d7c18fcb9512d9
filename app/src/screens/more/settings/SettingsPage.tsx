import type { PropsWithChildren } from 'react';
import { useTheme } from '#app/design-system/styling';
import { ScrollableContainer } from '#app/DesignSystem';
import { useWhiteNavigationBarColor } from '#app/Hooks';

/** The white page of every screen of the More stack. */
export function SettingsPage({ children }: PropsWithChildren) {
  const { white } = useTheme().colors.common;
  useWhiteNavigationBarColor();

  return (
    <ScrollableContainer backgroundColor={white} paddingHorizontal="xs" paddingVertical="xxs">
      {children}
    </ScrollableContainer>
  );
}
