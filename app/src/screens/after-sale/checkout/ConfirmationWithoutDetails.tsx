import { Store } from '@zenta/core';
import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { ConfirmationHeader } from '#app/components/confirmation/ConfirmationHeader';
import { DetailsUnavailable } from '#app/components/confirmation/DetailsUnavailable';
import { ValidTicketsButton } from '#app/components/confirmation/TicketsButton';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { Link, ScrollableContainer } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

type Props = ComponentProps<typeof ConfirmationHeader> & {
  openBooking(): void;
  onRefresh(): void;
};

/** The change went through, but the booking could not be read again: its tickets may be the old ones. */
export function ConfirmationWithoutDetails({ openBooking, onRefresh, ...header }: Props) {
  const { t } = useIntl();
  const ticket = useSelector(Store.AfterSale.selectors.bookingDownloadSelector);

  return (
    <ScrollableContainer>
      <Column paddingHorizontal="xs" paddingVertical="s">
        <ConfirmationHeader {...header} />
        <DetailsUnavailable onRefresh={onRefresh} />
        {header.isPending ? <ValidTicketsButton isAfterSale {...ticket} /> : null}
        <Link centered onPress={() => openBooking()}>
          {t('tickets.gotBackToBooking')}
        </Link>
      </Column>
    </ScrollableContainer>
  );
}

const Column = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;
