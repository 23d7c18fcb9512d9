import dayjs from 'dayjs';
import { useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { AccessibilityWrapper } from '#app/design-system/accessibility/AccessibilityWrapper';
import { Button } from '#app/design-system/buttons/Button';
import { Link } from '#app/design-system/links/Link';
import { useModalNavigation } from '#app/design-system/navigation';
import { Image, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { bookingExpiry?: string | null; isPaying: boolean; onPay(): void };

const SECURE_LOGOS = [
  { name: 'creditCardSecure', width: 90, accessibilityLabel: 'creditCard Secure' },
  { name: 'visaSecure', width: 40, accessibilityLabel: 'Visa Secure' },
  { name: 'mastercardSecure', width: 40, accessibilityLabel: 'Mastercard ID Check' },
] as const;

export function CardFormFooter({ bookingExpiry, isPaying, onPay }: Props) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const modals = useModalNavigation();
  const linkRef = useRef<View>(null);
  const buttonRef = useRef<View>(null);
  const readingOrder = useMemo(() => [linkRef, buttonRef], []);

  return (
    <>
      {bookingExpiry ? (
        <Text centered size="s" color={grey.darker}>
          {t('common.bookingExpiryMessage', { time: dayjs(bookingExpiry).format('HH:mm') })}
        </Text>
      ) : null}
      <Logos accessible centeredContent>
        {SECURE_LOGOS.map(logo => (
          <Image key={logo.name} height={40} {...logo} />
        ))}
      </Logos>
      <AccessibilityWrapper orderedRefs={readingOrder}>
        <Row centeredContent marginBottom="xs">
          <Button
            big
            secondary
            accessibleRef={buttonRef}
            label={t('payment.pay')}
            loading={isPaying}
            onPress={() => onPay()}
          />
        </Row>
        <Link
          centered
          size="s"
          accessibleRef={linkRef}
          onPress={() => modals.navigate('LegalMentionsModal')}
        >
          {t('common.modal.legalMentions.title')}
        </Link>
      </AccessibilityWrapper>
    </>
  );
}

const Logos = styled(Row)`
  gap: ${activeTheme.spaces.xs}px;
`;
