import { i18n } from '.';

describe('a lookup', () => {
  it('takes a key whole or in parts', () => {
    const { t, tt } = i18n();
    expect(tt).toBe(t);
    expect(t('common.cta.close')).toBe('Fermer');
    expect(t('common', 'cta.close')).toBe('Fermer');
    expect(t('common', 'travelersSummary', 'pets', { count: 2 })).toBe('2 animaux');
  });

  it.each([
    ['children', 0, '', ''],
    ['adults', 0, '0 Adultes', '0 adults'],
    ['adults', 1, '1 Adulte', '1 adult'],
    ['pets', 2, '2 animaux', '2 pets'],
  ] as const)('counts %s: %i', (kind, count, french, english) => {
    const { t, setCurrentLocale } = i18n();
    expect(t(`common.travelersSummary.${kind}`, { count })).toBe(french);
    setCurrentLocale('en-GB');
    expect(t(`common.travelersSummary.${kind}`, { count })).toBe(english);
  });

  it('interpolates texts unchanged, and amounts with a comma', () => {
    const { t } = i18n();
    expect(t('optionsSelection.flex.price', { price: 18.5 })).toBe('+18,5€ / Adulte');
    expect(t('common.accessibility.fromTo', { from: '$& {{to}}', to: 0 })).toBe('de $& {{to}} à 0');
  });

  it('gives a list as a list, and a group with its placeholders', () => {
    const { t } = i18n();
    expect(t('common.moment.months')[7]).toBe('Août');
    expect(t('common.travelersOrdered').adults).toBe('Adulte n°{{order}}');
  });

  it.each([
    ['fr-CA', 'en-GB', 'Fermer'],
    ['de-DE', 'en-GB', 'Close'],
    ['de-DE', 'fr-FR', 'Fermer'],
    ['', '', 'Fermer'],
  ])('under "%s" with the default "%s" says %s', (locale, defaultLocale, text) => {
    expect(i18n({ locale, defaultLocale }).t('common.cta.close')).toBe(text);
  });

  it('falls back to the default language only for an unset value', () => {
    const { t } = i18n({ locale: 'fr-FR', defaultLocale: 'en-GB' });
    expect(t('common.ordinal.two')).toBe('nd');
    expect(t('common.disabilityTypes.NH')).toBeUndefined();
    expect(t('common.travelersSummary.pets.zero')).toBe('');
  });

  it('uses the locale of the latest factory call, from any caller', () => {
    const first = i18n();
    i18n({ locale: 'en-GB' });
    expect([first.getCurrentLocale(), first.t('common.cta.close')]).toEqual(['en-GB', 'Close']);
  });

  it('does not compile with an unknown key or a value left out, and shows no marker', () => {
    const { t } = i18n();
    // @ts-expect-error misspelt
    expect(t('common.cta.okay')).toBeUndefined();
    // @ts-expect-error misspelt in parts
    expect(t('common', 'cta', 'okay')).toBeUndefined();
    // @ts-expect-error inherited, not a text
    expect(t('common.constructor')).toBeUndefined();
    // @ts-expect-error a number is no part of a key
    expect(t('appName', 3)).toBe('ZENTA');
    // @ts-expect-error the placeholder is `time`
    expect(t('common.accessibility.departureAt', { hour: '8h' })).toBe('départ à ');
  });
});

describe('an amount', () => {
  it.each([
    [12.5, '12,5€', '€12,5'],
    [120, '120€', '€120'],
    [1234.56, '1 234,56€', '€1 234,56'],
    [-3.2, '-3,2€', '-€3,2'],
    [0, '0€', '€0'],
    [0.05, '0,05€', '€0,05'],
    [1.005, '1,01€', '€1,01'],
    [999_999.995, '1 000 000€', '€1 000 000'],
    [0.3 - 0.1 - 0.2, '0€', '€0'],
  ])('of %d reads %s and %s', (amount, french, english) => {
    expect(i18n({ locale: 'fr-FR' }).l('currency', amount)).toBe(french);
    expect(i18n({ locale: 'en-GB' }).l('currency', amount)).toBe(english);
  });

  it('takes another unit', () => {
    expect(i18n().l('currency', 12.5, { unit: '$' })).toBe('12,5$');
  });
});
