import type { notification as french } from '#core/i18n/fr/more/notification';
import type { Translated } from '#core/i18n/translated';

export const notification: Translated<typeof french> = {
  title: 'Notifications',
  intro: 'Choose which notifications you would like to receive.',
  commercialNotificationCheckbox: 'Deals and new tickets on sale',
  travelNotificationCheckbox: 'Updates on my trips: platform, delays, disruption',
  button: 'Save',
};
