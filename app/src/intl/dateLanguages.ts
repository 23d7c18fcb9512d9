import { Utils } from '@zenta/core';
import dayjs from 'dayjs';
import french from 'dayjs/locale/fr';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);
dayjs.locale(french, undefined, true);

// From here on `date.locale(tag)` takes any tag, and writes French or English.
dayjs.extend((_, { prototype }) => {
  const { locale } = prototype;
  Object.assign(prototype, {
    locale(this: dayjs.Dayjs, tag?: string) {
      return Reflect.apply(locale, this, tag === undefined ? [] : [Utils.lang.languageOf(tag)]);
    },
  });
});
