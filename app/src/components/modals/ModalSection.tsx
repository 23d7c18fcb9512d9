import type { PropsWithChildren } from 'react';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';

export function ModalSection({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <Section>
      <Text role="heading" aria-level={2} weight="bold">
        {title}
      </Text>
      {children}
    </Section>
  );
}

const Section = styled.View`
  gap: ${activeTheme.spaces.xxs}px;
  margin-bottom: ${activeTheme.spaces.xs}px;
`;
