import { startCore } from '#core/testing/startCore';
import { setLocale, setUserChosenLocale, ttSelector } from './locale';

it('translates in the locale of the store, also after going back to an earlier one', () => {
  const { dispatch, select } = startCore({ locale: 'fr-FR' });
  const french = select(ttSelector);

  dispatch(setUserChosenLocale('en-GB'));
  expect(select(ttSelector)).toBe(french);

  dispatch(setLocale('en-GB'));
  expect(select(ttSelector)).not.toBe(french);
  expect(select(ttSelector)('common.cta.close')).toBe('Close');

  dispatch(setLocale('fr-FR'));
  expect(select(ttSelector)('common.cta.close')).toBe('Fermer');
});
