import { addableOptions, pathRulesOf } from './addedOptions';

it('offers what is left of each option, and no flexibility', () => {
  const offer = ['flex', 'flexChild', 'luggage'].map(id => ({
    id,
    name: id,
    price: 5,
    minQuantity: 2,
    maxQuantity: 4,
  }));

  expect(addableOptions(offer)).toMatchObject([{ id: 'luggage', minQuantity: 0, maxQuantity: 2 }]);
});

const seats = { isChangeSeat: true };
const upgrade = { isUpgrade: true };

it.each([
  ['outbound', upgrade, {}, ['OutboundModification', 'OutboundUpgradePackage']],
  ['inbound', {}, seats, ['InboundModification', 'OutboundSeatsChange']],
  [
    'inbound',
    upgrade,
    upgrade,
    ['InboundModification', 'InboundUpgradePackage', 'OutboundUpgradePackage'],
  ],
  [
    'inbound',
    seats,
    seats,
    ['InboundModification', 'InboundSeatsChange', 'OutboundSeatsChange', 'SeatsChange'],
  ],
] as const)(
  'the %s form with %j, after %j, requires %j',
  (direction, chosen, waiting, expected) => {
    const rules = Object.entries(pathRulesOf(direction, { options: [], ...chosen }, waiting));
    const required = rules
      .filter(([, isSet]) => isSet)
      .map(([rule]) => rule.replace('requires', ''));

    expect(required.sort()).toEqual(expected);
  },
);
