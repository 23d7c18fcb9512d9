import { disabledBoxes, type Flags, noTicks, priceOfTicked, withTick } from './segmentsSelection';

// A train: "O" with an override of its own, "i" with an inherited one, "-" without any, "X" refunded.
const journey = (trains?: string) =>
  trains
    ? {
        segments: trains.split('').map(train => ({
          cancelOverrides: train === '-' ? undefined : [{ herited: train === 'i' }],
          state: train === 'X' ? ('Cancelled' as const) : null,
        })),
      }
    : undefined;

// A box: "x" ticked, "o" free, "." disabled.
const drawn = (ticks: Flags, disabled: Flags) =>
  (['outbound', 'inbound'] as const)
    .map(direction =>
      ticks[direction]
        ?.map((tick, index) => (tick ? 'x' : disabled[direction]?.[index] ? '.' : 'o'))
        .join(''),
    )
    .join(' ')
    .trim();

// A press names its box: "a" and "b" of the outbound journey, "A" and "B" of the inbound one.
it.each([
  ['a connection waits for the disrupted train', 'Oi', '', 'o.'],
  ['the disrupted train frees its connection', 'Oi', 'a', 'xo'],
  ['the connection loses its tick with the disrupted train', 'Oi', 'aba', 'o.'],
  ['a train without an override is freed too', 'O-', 'ab', 'xx'],
  ['nothing is disrupted', 'ii -', '', '.. .'],
  ['half the outbound journey does not free the return', 'Oi ii', 'a', 'xo ..'],
  ['an inherited return is ticked as a whole', 'Oi ii', 'abB', 'xx xx'],
  ['an inherited return is unticked as a whole', 'Oi ii', 'abBA', 'xx oo'],
  ['an inherited return falls with any outbound train', 'Oi ii', 'abAb', 'xo ..'],
  ['a return that inherits nothing stays', 'O i-', 'a', 'x ..'],
  ['a refunded train leaves its connection to be chosen', 'Xi', 'b', '.x'],
  ['a refunded journey leaves the return to be chosen', 'X i', 'A', '. x'],
  ['the outbound journey can follow the return', 'i O', 'Aa', 'x x'],
])('%s', (_, trains, presses, boxes) => {
  const [outbound, inbound] = trains.split(' ').map(journey);
  const booking = { outbound, inbound };
  let ticks = noTicks(booking);

  for (const press of presses) {
    const direction = 'ab'.includes(press) ? 'outbound' : 'inbound';
    const index = 'ab'.indexOf(press.toLowerCase());
    ticks = withTick(booking, ticks, direction, index, !ticks[direction]?.[index]);
  }

  expect(drawn(ticks, disabledBoxes(booking, ticks))).toBe(boxes);
});

it.each([
  ['nothing', [false, false], [false], undefined],
  ['one whole journey', [true, true], [false], 20.1],
  ['both journeys', [true, true], [true], 30.3],
  ['a journey and a half', [true, false], [true], undefined],
])('prices %s', (_, outbound, inbound, price) => {
  const journeys = [
    { price: 20.1, ticks: outbound },
    { price: 10.2, ticks: inbound },
  ];
  expect(priceOfTicked(journeys)).toBe(price);
});
