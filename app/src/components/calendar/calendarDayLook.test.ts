import { Theme } from '@zenta/core';
import { calendarDayLook, type DayState } from './calendarDayLook';

const theme = Theme.getTheme();
const { colors } = theme;

it.each<[string, DayState, string, boolean]>([
  ['that is free', { price: 0 }, colors.primary.light, false],
  ['in promotion', { price: 9, isPromo: true }, colors.secondary.main, true],
  [
    'in promotion and selected',
    { price: 9, isPromo: true, selected: true },
    colors.common.white,
    false,
  ],
  ['in promotion without a price', { price: null, isPromo: true }, colors.grey.light, false],
  ['with the best price', { price: 9, isBestPrice: true }, colors.secondary.main, false],
  ['that cannot be chosen', { disabled: true }, colors.state.disabled.background, false],
])('marks a day %s', (_, day, tag, showsPromo) => {
  expect(calendarDayLook(day, theme)).toMatchObject({ tag, showsPromo });
});

it('darkens a promotion inside the chosen range, in high contrast only', () => {
  const day = { price: 9, isPromo: true, highlighted: true };
  const contrast = Theme.getTheme('contrast');

  expect(calendarDayLook(day, theme).number).toBe(colors.secondary.main);
  expect(calendarDayLook(day, contrast).number).toBe(contrast.colors.secondary.dark);
});
