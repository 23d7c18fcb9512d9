import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { ItemList } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { ROW } from './MenuRow';
import { SettingsPage } from './SettingsPage';

const LANGUAGES = [
  { key: 'fr', locale: 'fr-FR', icon: 'flagFR16', border: 'bottom' },
  { key: 'en', locale: 'en-GB', icon: 'flagUK16', border: 'none' },
] as const;

export function Language() {
  const { t, shortLocale } = useIntl();
  const dispatch = useDispatch();

  return (
    <SettingsPage>
      {LANGUAGES.map(({ key, locale, icon, border }) => (
        <ItemList
          key={key}
          withRadio
          isRadioSelected={shortLocale === key}
          value={t(`countrySelection.France.languages.${key}`)}
          iconName={icon}
          iconSize="big"
          border={border}
          style={ROW}
          onPress={() => dispatch(Store.Locale.actions.setUserChosenLocale(locale))}
        />
      ))}
    </SettingsPage>
  );
}
