import { type OfferedOption, stepperModel } from './optionsForm';

const luggage: OfferedOption = {
  id: 'luggage',
  name: 'Bag',
  price: 5,
  minQuantity: 0,
  maxQuantity: 4,
};

type Situation = {
  initial?: number;
  override?: number;
  heedsOverride?: boolean;
  isFromModal?: boolean;
};

it.each<[string, number, Situation, string]>([
  ['none', 0, {}, '+'],
  ['one in a new booking', 1, {}, '-+'],
  ['the most on offer', 4, {}, '-'],
  ['what was booked before', 2, { initial: 2 }, '+'],
  ['one more than was booked', 3, { initial: 2 }, '-+'],
  ['what was booked, with a lower floor', 2, { initial: 2, override: 1 }, '-+'],
  ['what was booked, with a floor of 0', 1, { initial: 1, override: 0 }, '-+'],
  ['the lower floor', 1, { initial: 2, override: 1 }, '+'],
  [
    'what was booked, in a list that ignores floors',
    2,
    { initial: 2, override: 1, heedsOverride: false },
    '+',
  ],
  ['what was booked, in a modal', 2, { initial: 2, isFromModal: true }, '-+'],
])('a stepper at %s', (_, quantity, { initial = 0, override, ...rules }, buttons) => {
  const { isNextValueValidMinus: minus, isNextValueValidPlus: plus } = stepperModel(
    { ...luggage, overrideMinQuantity: override },
    [{ id: 'luggage', quantity }],
    {
      offer: [luggage],
      initialLines: [{ id: 'luggage', quantity: initial }],
      heedsOverride: true,
      ...rules,
    },
  );

  expect((minus ? '-' : '') + (plus ? '+' : '')).toBe(buttons);
});
