import type { PropsWithChildren } from 'react';
import { ScrollableContainer } from '../../../DesignSystem';
import { useTheme } from '../../../design-system/styling';
import { useWhiteNavigationBarColor } from '../../../Hooks';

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
