import type { ThemeTypes } from '@zenta/core';

type ButtonLook = { secondary?: boolean; outlined?: boolean; disabled?: boolean | null };
export type ButtonColors = { background: string; border: string; content: string };

export function buttonColors(colors: ThemeTypes.Palette, look: ButtonLook): ButtonColors {
  const { white } = colors.common;
  const tint = look.disabled
    ? colors.grey.dark
    : colors[look.secondary ? 'secondary' : 'primary'].main;

  if (!look.outlined) return { background: tint, border: 'transparent', content: white };
  const background = look.disabled ? colors.state.disabled.background : white;
  return { background, border: tint, content: tint };
}

/** As a button, but white where that one is filled with its colour. */
export function squareButtonColors(colors: ThemeTypes.Palette, look: ButtonLook): ButtonColors {
  const filled = buttonColors(colors, look);
  if (look.outlined || look.disabled) return filled;
  return { ...filled, background: filled.content, content: filled.background };
}

export function circleButtonColors(
  colors: ThemeTypes.Palette,
  { secondary, outlined, disabled, grey }: ButtonLook & { grey?: boolean },
): Omit<ButtonColors, 'border'> & { border?: string } {
  const { white } = colors.common;
  const orGreyed = (color: string) => (disabled ? colors.grey.light : color);
  const tint = orGreyed(colors[secondary ? 'secondary' : 'primary'].main);

  if (outlined) return { background: white, border: orGreyed(colors.primary.main), content: tint };
  return {
    background: grey && !secondary ? white : tint,
    content: grey ? orGreyed(colors.grey.dark) : white,
  };
}
