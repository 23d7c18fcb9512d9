import { type CmsTypes, Utils } from '@zenta/core';
import { useState } from 'react';
import { SplitFlapPanel } from '#app/design-system/countdown/SplitFlapPanel';
import { useInterval } from '#app/design-system/hooks/useInterval';
import { useOpenLinkInWebview } from '#app/design-system/links/useOpenLinkInWebview';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { timeLeft } from './timeLeft';

export function CountdownBanner(props: Partial<CmsTypes.CountdownBlock>) {
  const { endDate, title, link, completedTitle, completedContent } = props;
  const { white } = useTheme().colors.common;
  const openLink = useOpenLinkInWebview({ href: link, webviewTitle: title, hideZentaHeader: true });

  const [now, setNow] = useState(Utils.clock.now);
  const [isCompleted, setIsCompleted] = useState(false);
  useInterval(() => setNow(Utils.clock.now()), isCompleted ? undefined : 1000);

  const left = isCompleted ? 'completed' : timeLeft(now, endDate);
  if (left === 'completed' && !isCompleted) setIsCompleted(true);
  if (!left) return null;

  return (
    <Panel
      $isCompleted={left === 'completed'}
      noFeedback
      role={link ? 'link' : undefined}
      onPress={link ? openLink : undefined}
    >
      <Text centered uppercase size="l" weight="bold" color={white}>
        {left === 'completed' ? completedTitle : title}
      </Text>
      {left === 'completed' ? (
        <Text color={white}>{completedContent}</Text>
      ) : (
        <SplitFlapPanel {...left} />
      )}
    </Panel>
  );
}

const Panel = styled(Touchable)<{ $isCompleted: boolean }>`
  align-items: ${({ $isCompleted }) => ($isCompleted ? 'flex-start' : 'stretch')};
  gap: 10px;
  padding: 12px ${activeTheme.spaces.xs}px;
  background-color: ${activeTheme.colors.secondary.main};
`;
