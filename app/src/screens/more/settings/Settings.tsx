import { useMoreNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { MenuRow } from './MenuRow';
import { SettingsPage } from './SettingsPage';

export function Settings() {
  const { t, shortLocale } = useIntl();
  const { navigate } = useMoreNavigation();

  return (
    <SettingsPage>
      <MenuRow
        label={t('settings.notification')}
        icon="notification24"
        onPress={() => navigate('Notification')}
      />
      <MenuRow
        isLast
        label={t('settings.language')}
        icon={shortLocale === 'fr' ? 'flagFR16' : 'flagUK16'}
        onPress={() => navigate('Language')}
      />
    </SettingsPage>
  );
}
