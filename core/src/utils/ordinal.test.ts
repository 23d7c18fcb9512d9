import { i18n } from '#core/i18n';
import { ordinal } from './ordinal';

it.each([
  ['en-GB', '1st 2nd 3rd 4th 11th 12th 13th 22nd 101st 111th'],
  ['fr-FR', '1er 2ème 21ème'],
])('writes ranks in %s', (locale, written) => {
  const { t } = i18n({ locale });
  const ranks = written.split(' ').map(rank => parseInt(rank));

  expect(ranks.map(rank => `${rank}${t('common.ordinal')[ordinal(rank)]}`).join(' ')).toBe(written);
});
