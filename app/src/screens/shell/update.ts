import { settings, Store } from '@zenta/core';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { openOutside } from '#app/design-system/links/openOutside';
import { useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { useIntl } from '#app/intl';

/** What the forced and the optional update share. */
export function useUpdate() {
  const texts = useIntl().t('updateApp');
  const { url, message } = useSelector(Store.CheckVersion.selectors.dataSelector) ?? {};

  return {
    texts,
    message,
    version: `${texts.version} ${settings.BUILD_VERSION}`,
    openStorePage: () => url && openOutside(url),
  };
}

export function useHtmlStyles() {
  const { colors, font, spaces } = useTheme();

  return useMemo(() => {
    const { normal, medium } = fontFamiliesByWeight;
    const body = { fontFamily: normal, color: colors.common.black, fontSize: font.size.m };
    return {
      tagsStyles: {
        h2: {
          fontFamily: medium,
          color: colors.secondary.dark,
          // Between two sizes of the theme, so that it grows with them.
          fontSize: (font.size.m + font.size.l) / 2,
          marginBottom: spaces.xxs,
        },
        p: body,
        b: { ...body, fontFamily: medium },
        ul: { paddingLeft: spaces.xxs, margin: 0 },
        li: body,
        a: {
          fontFamily: normal,
          color: colors.primary.main,
          textDecorationColor: colors.primary.main,
        },
      },
    };
  }, [colors, font, spaces]);
}
