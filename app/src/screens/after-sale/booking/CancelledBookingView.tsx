import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { ScrollableContainer } from '#app/DesignSystem';
import { useAfterSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { BookingActionList } from './actions/BookingActionList';

const { selectors } = Store.AfterSale;

export function CancelledBookingView() {
  const { t } = useIntl();
  const { navigate } = useAfterSalesNavigation();
  const isLoading = useSelector(selectors.bookingStatusSelector) === 'loading';
  const isCopyShown = useSelector(Store.SavedBookings.selectors.isCopyShownSelector);
  const bookingNumber = useSelector(selectors.bookingNumberSelector) ?? '';
  const { bookingSoldOnResale } = useSelector(selectors.bookingRulesSelector);
  if (isLoading && !isCopyShown) return <CentredBallsLoader />;

  return (
    <ScrollableContainer paddingHorizontal="xs" paddingVertical="s">
      <BookingActionList
        actions={[
          {
            icon: 'ticket24',
            label: t('afterSale.booking.myVouchers.title'),
            onPress: () => navigate('Vouchers'),
          },
        ]}
      />
      <Message marginTop="l" paddingHorizontal="xs">
        <Image name="illuErreur" width={74} height={120} />
        <Text centered role="heading" aria-level={2} size="l" weight={500}>
          {t(`common.cancelledBooking.${bookingSoldOnResale ? 'soldOnResaleTitle' : 'title'}`)}
        </Text>
        <Text centered>{t('common.cancelledBooking.description', { bookingNumber })}</Text>
      </Message>
    </ScrollableContainer>
  );
}

const Message = styled(Box)`
  align-items: center;
  row-gap: ${activeTheme.spaces.xs}px;
`;
