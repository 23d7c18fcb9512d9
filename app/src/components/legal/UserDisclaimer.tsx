import { Constants } from '@zenta/core';
import type { Ref } from 'react';
import type { Text as NativeText } from 'react-native';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Link } from '#app/design-system/links/Link';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { disclaimerRef1?: Ref<NativeText>; disclaimerRef2?: Ref<NativeText> };

const linkTo = (href: string, label: string) => (
  <Link asText hideZentaHeader size="xs" weight="normal" href={href} webviewTitle={label}>
    {label}
  </Link>
);

export function UserDisclaimer({ disclaimerRef1, disclaimerRef2 }: Props) {
  const { content1, link1, link2, content2 } = useIntl().t('user.accountInfo.disclaimer');
  const termsLink = linkTo(Constants.URLS.TERMS_AND_CONDITIONS, link1);
  const privacyLink = linkTo(Constants.URLS.LINK_PRIVACY_POLICY, link2);

  return (
    <Box marginTop="s" marginBottom="l">
      <SmallPrint ref={disclaimerRef1} centered size="xs">
        {content1}
        {termsLink}
        {FULL_STOP}
      </SmallPrint>
      <SmallPrint ref={disclaimerRef2} centered size="xs">
        {privacyLink}
        {content2}
      </SmallPrint>
      <RepeatedLink>{termsLink}</RepeatedLink>
      <RepeatedLink>{privacyLink}</RepeatedLink>
    </Box>
  );
}

const FULL_STOP = '.';

const SmallPrint = styled(Text)`
  color: ${activeTheme.colors.grey.darker};
  line-height: ${({ theme }) => theme.font.size.xs * 1.2}px;
`;
