import { Constants } from '@zenta/core';
import { useEffect } from 'react';
import { Link } from '#app/design-system/links/Link';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { screenReader } from '#app/phone/accessibility/screenReader';

/** Tells a party that is too large where groups can book. */
export function GroupBanner() {
  const { maxPAX, maxPAXGroupLink } = useIntl().t('form.errors');
  const { error } = useTheme().colors.state;
  useEffect(() => screenReader.announce(`${maxPAX} ${maxPAXGroupLink}`), [maxPAX, maxPAXGroupLink]);

  return (
    <Box aria-live="assertive" padding="xs" style={{ backgroundColor: error.light }}>
      <Text size="s" color={error.dark}>
        {maxPAX}{' '}
        <Link
          asText
          size="s"
          color={error.dark}
          accessibilityRole="link"
          onPress={() => openOutsideIfAble(Constants.URLS.SERVICE_GROUP_LINK)}
        >
          {maxPAXGroupLink}
        </Link>
      </Text>
    </Box>
  );
}
