import { Constants } from '@zenta/core';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Link } from '#app/design-system/links/Link';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export function WheelchairInfo() {
  const { t } = useIntl();
  const { grey, primary } = useTheme().colors;
  const { title, description, label1, label2 } = t('common.modal.wheelchairUser.paragraph1');

  const link = (
    <Link
      asText
      weight="normal"
      accessibilityRole="link"
      onPress={() => openOutsideIfAble(Constants.URLS.KOVANTA)}
    >
      {label1}
    </Link>
  );

  return (
    <Box>
      <Box marginTop="xs" marginBottom="xxs">
        <Text role="heading" weight={500} color={primary.main}>
          {title}
        </Text>
      </Box>
      <Text color={grey.darker}>
        {`${description}\n`}
        {link}
        {`\n${label2}`}
      </Text>
      <RepeatedLink>{link}</RepeatedLink>
    </Box>
  );
}
