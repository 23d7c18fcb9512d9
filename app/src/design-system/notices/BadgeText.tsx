import type { ThemeTypes } from '@zenta/core';
import { useRef } from 'react';
import type { Text as NativeText } from 'react-native';
import { useScrollOnMount } from '#app/design-system/hooks/useScrollOnMount';
import { type BoxProps, Text, type TextProps } from '#app/design-system/primitives';
import styled, { activeTheme, type FontSize, spaced, useTheme } from '#app/design-system/styling';

type BadgeType = 'error' | 'warning' | 'success' | 'neutral' | 'normal';

type Props = BoxProps & {
  label?: string;
  badgeType?: BadgeType;
  size?: FontSize;
  /** The label scrolls into view and takes the screen reader's focus. The default for errors. */
  scrollOnMount?: boolean;
  noBorder?: boolean;
  isMarginTop?: boolean;
};

type Look = { border: string; background: string; text?: string };

function lookOf(colors: ThemeTypes.Palette, badgeType?: BadgeType): Look {
  const { primary, secondary, tertiaryGreen, tertiaryYellow } = colors;
  if (badgeType === 'error')
    return { border: 'transparent', background: secondary.light, text: secondary.dark };

  const { main, light } =
    badgeType === 'warning' ? tertiaryYellow : badgeType === 'success' ? tertiaryGreen : primary;
  return { border: main, background: light };
}

export function BadgeText({
  label,
  children,
  badgeType,
  size = 'xs',
  accessible = true,
  scrollOnMount = badgeType === 'error',
  noBorder,
  isMarginTop,
  ...props
}: Props) {
  const look = lookOf(useTheme().colors, badgeType);
  if (!label && !children) return null;

  return (
    <Frame
      role={badgeType === 'error' && accessible ? 'alert' : undefined}
      marginTop={isMarginTop ? 'xxs' : undefined}
      {...props}
      $look={look}
      $noBorder={noBorder}
    >
      {children || (
        <Message
          size={size}
          color={look.text}
          accessible={accessible}
          isRevealed={!!accessible && scrollOnMount}
        >
          {label}
        </Message>
      )}
    </Frame>
  );
}

function Message({ isRevealed, ...props }: TextProps & { isRevealed: boolean }) {
  const ref = useRef<NativeText>(null);
  useScrollOnMount(ref, isRevealed);
  return <CentredText {...props} ref={ref} />;
}

const Surface = styled.View<{ $look: Look; $noBorder?: boolean }>`
  justify-content: center;
  padding-horizontal: ${activeTheme.spaces.xxs}px;
  padding-top: 2px;
  padding-bottom: 6px;
  border: ${({ $noBorder }) => ($noBorder ? 0 : 1)}px solid ${({ $look }) => $look.border};
  border-radius: 8px;
  background-color: ${({ $look }) => $look.background};
`;

const Frame = spaced(Surface);

// Makes up for the frame's smaller padding at the top.
const CentredText = styled(Text)`
  margin-top: 4px;
`;
