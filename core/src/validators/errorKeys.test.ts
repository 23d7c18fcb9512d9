import { textsSideBySide } from '#core/i18n/sideBySide';
import { ErrorKeys } from './errorKeys';

it('has a text for each key that a form shows under its field', () => {
  const worded = new Set(textsSideBySide().map(({ key }) => key));
  const keys = [
    ...Object.values(ErrorKeys),
    'minAdults',
    'inboundLowerThanOutbound',
    'invalidTrainNumber',
    'dateRequired',
  ];

  expect(keys.filter(key => !worded.has(`form.errors.${key}`))).toEqual([]);
});
