import { type i18nTypes, Utils } from '@zenta/core';
import dayjs from 'dayjs';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';

/** Today, yesterday or a weekday of the last week with the time, else the date. By the phone's calendar. */
export function calendarTime(instant: string, t: i18nTypes.Translate, locale = '') {
  const date = dayjs(instant).locale(locale);
  const daysAgo = dayjs(Utils.clock.now()).startOf('day').diff(date.startOf('day'), 'day');
  if (daysAgo < 0 || daysAgo > 6) return date.format(t('date.formats.short'));

  const { today, yesterday } = t('notificationsTab.notifications.days');
  const day = [today, yesterday][daysAgo] ?? capitalizeFirstLetter(date.format('dddd'));
  return `${day}, ${date.format(t('common.moment.timeFormat'))}`;
}
