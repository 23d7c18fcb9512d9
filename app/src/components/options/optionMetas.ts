import type { i18nTypes } from '@zenta/core';
import type { IconName } from '#app/design-system/primitives';
import type { AppTheme } from '#app/design-system/styling';

/** How an option looks in a list. */
export type OptionMeta = {
  icon: IconName;
  iconWidth: number;
  iconHeight: number;
  color?: string;
  fill?: string;
  /** Follows a price above 0. */
  priceDescription?: string;
};

export type OptionMetas = Partial<Record<string, OptionMeta>>;

/** The icon properties of an `OptionRow`. */
export const iconOf = (meta?: OptionMeta) => ({
  iconName: meta?.icon,
  iconWidth: meta?.iconWidth,
  iconHeight: meta?.iconHeight,
  iconColor: meta?.color,
  iconFill: meta?.fill,
});

export function getOtherOptionMetas(
  texts: i18nTypes.Texts['optionsSelection']['options'],
  { colors }: AppTheme,
) {
  const twoTone = { color: colors.primary.main, fill: colors.secondary.main, iconWidth: 30 };
  const bike = { ...twoTone, iconHeight: 50, priceDescription: texts.perBike };

  return {
    luggage: { icon: 'luggage', iconWidth: 57, iconHeight: 57, priceDescription: texts.perLuggage },
    pram: { ...twoTone, icon: 'stroller48', iconHeight: 30, priceDescription: texts.free },
    bike: { ...bike, icon: 'bikeBag48' },
    bike_hook: { ...bike, icon: 'bikeHook48' },
  } satisfies OptionMetas;
}

export const upgradeOptionMeta: OptionMeta = {
  icon: 'personnagesClientsPhone',
  iconWidth: 57,
  iconHeight: 57,
};

export const editPlaceOptionMeta: OptionMeta = {
  icon: 'personnagesClientsSeat',
  iconWidth: 45,
  iconHeight: 45,
};
