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

export function calendarDayLook(day: DayState, { colors, variant }: ThemeTypes.ThemeVariant) {
  const { selected, highlighted, disabled } = day;
  const { common, grey, primary, secondary, state } = colors;
  const hasPrice = typeof day.price === 'number';
  const showsPromo = !selected && hasPrice && !!day.isPromo;

  const priceTag =
    (selected && common.white) ||
    ((day.isBestPrice || showsPromo) && secondary.main) ||
    primary.light;
  const emptyTag = disabled ? state.disabled.background : grey.light;
  const promoNumber = variant === 'contrast' && highlighted ? secondary.dark : secondary.main;

  return {
    showsPromo,
    background: (selected && primary.main) || (highlighted && primary.light) || 'transparent',
    number:
      (selected && common.white) ||
      (disabled && grey.light) ||
      (showsPromo && promoNumber) ||
      grey.darker,
    tag: hasPrice ? priceTag : emptyTag,
  };
}
