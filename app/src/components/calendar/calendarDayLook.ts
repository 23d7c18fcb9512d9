import type { ThemeTypes } from '@zenta/core';

export type DayState = {
  /** 0 is a valid price. */
  price?: number | null;
  isBestPrice?: boolean;
  isPromo?: boolean;
  selected?: boolean;
  /** It lies inside the chosen range. */
  highlighted?: boolean;
  disabled?: boolean;
};

export function calendarDayLook(day: DayState, colors: ThemeTypes.Palette) {
  const { selected, highlighted, disabled } = day;
  const { common, grey, primary, secondary, state } = colors;
  const hasPrice = typeof day.price === 'number';
  const showsPromo = !selected && hasPrice && !!day.isPromo;

  const priceTag =
    (selected && common.white) ||
    ((day.isBestPrice || showsPromo) && secondary.main) ||
    primary.light;
  const emptyTag = disabled ? state.disabled.background : grey.light;

  return {
    showsPromo,
    background: (selected && primary.main) || (highlighted && primary.light) || 'transparent',
    number:
      (selected && common.white) ||
      (disabled && grey.light) ||
      (showsPromo && secondary.main) ||
      grey.darker,
    tag: hasPrice ? priceTag : emptyTag,
  };
}
