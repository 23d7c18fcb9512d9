import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { SectionHeader } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { clipboard } from '#app/phone/device/clipboard';
import { fireAndForget } from '#app/phone/fireAndForget';

const TOAST_MS = 3000;

export function useCopy(bookingNumber: string) {
  const [isCopied, setCopied] = useState(false);

  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setCopied(false), TOAST_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);

  const copy = () => {
    fireAndForget(() => clipboard.setText(bookingNumber), 'The booking number was not copied');
    setCopied(true);
  };

  return { isCopied, copy };
}

type Props = { bookingNumber: string; onCopy(): void };

export function BookingNumber({ bookingNumber, onCopy }: Props) {
  const { t } = useIntl();

  return (
    <Pressable accessible={false} tabIndex={-1} onLongPress={onCopy}>
      <SectionHeader
        title={t('afterSale.booking.bookingNumber') + bookingNumber}
        containerStyle={NO_MARGIN}
      />
    </Pressable>
  );
}

export function CopiedToast() {
  const { t } = useIntl();
  const { white } = useTheme().colors.common;

  return (
    <Band role="alert" aria-live="polite">
      <Text centered color={white}>
        {t('afterSale.booking.copiedBookingNumber')}
      </Text>
    </Band>
  );
}

const NO_MARGIN = { marginBottom: 0 };

const Band = styled.View`
  position: absolute;
  right: 0;
  bottom: 10px;
  left: 0;
  min-height: 50px;
  justify-content: center;
  background-color: ${activeTheme.colors.grey.darker};
`;
