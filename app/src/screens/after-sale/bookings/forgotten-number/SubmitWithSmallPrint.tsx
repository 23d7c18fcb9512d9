import { Constants } from '@zenta/core';
import { type Ref, useMemo, useRef } from 'react';
import type { Text as NativeText, View } from 'react-native';
import { AccessibilityWrapper } from '#app/design-system/accessibility/AccessibilityWrapper';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Button, Link } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

const { PRIVACY_WEB_FORM, ZENTA_CONFIDENTIALITY_CHART_URL } = Constants.URLS;

/** A screen reader reads the small print first, although it is below the button. */
export function SubmitWithSmallPrint({ disabled }: { disabled: boolean }) {
  const { t } = useIntl();
  const { subInfo, address, moreInfo, link } = t('afterSale.forgottenBookingNumber');
  const rightsRef = useRef<NativeText>(null);
  const policyRef = useRef<NativeText>(null);
  const buttonRef = useRef<View>(null);
  const readingOrder = useMemo(() => [rightsRef, policyRef, buttonRef], []);

  return (
    <AccessibilityWrapper orderedRefs={readingOrder}>
      <Box marginVertical="xs">
        <Button
          submit
          big
          block
          loadingIsManagedByForm
          accessibleRef={buttonRef}
          label={t('common.cta.validate')}
          disabled={disabled}
        />
      </Box>
      <SmallPrint ref={rightsRef} text={subInfo} label={address} href={PRIVACY_WEB_FORM} />
      <SmallPrint
        ref={policyRef}
        text={moreInfo}
        label={link}
        href={ZENTA_CONFIDENTIALITY_CHART_URL}
        webviewTitle={link}
      />
    </AccessibilityWrapper>
  );
}

type SmallPrintProps = {
  ref: Ref<NativeText>;
  text: string;
  label: string;
  href: string;
  webviewTitle?: string;
};

function SmallPrint({ ref, text, label, ...page }: SmallPrintProps) {
  const { grey } = useTheme().colors;
  const link = (
    <Link asText hideZentaHeader size="xs" weight="normal" {...page}>
      {label}
    </Link>
  );

  return (
    <Box marginTop="xxs">
      <Text ref={ref} size="xs" color={grey.darker}>
        {text}
        {link}
      </Text>
      <RepeatedLink>{link}</RepeatedLink>
    </Box>
  );
}
