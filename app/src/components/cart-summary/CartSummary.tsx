import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useGreyNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { Box, Dividers } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import { useIntl } from '#app/intl';
import { CartSummaryBody, type CartSummaryBodyProps } from './CartSummaryBody';

type Props = CartSummaryBodyProps & {
  isAfterSale?: boolean;
  expiryTimestamp?: string | null;
  bookingNumber?: string;
};

export function CartSummary({ isAfterSale, expiryTimestamp, bookingNumber = '', ...body }: Props) {
  const { t } = useIntl();
  useGreyNavigationBarColor();

  return (
    <ScrollableContainer>
      {isAfterSale ? (
        <>
          <AfterSaleCountdown expiryTimestamp={expiryTimestamp ?? undefined} />
          <Box marginTop="s" paddingHorizontal="xs">
            <SectionHeader title={t('afterSale.booking.bookingNumber') + bookingNumber} />
            <Dividers.Horizontal />
          </Box>
        </>
      ) : null}
      <CartSummaryBody {...body} />
    </ScrollableContainer>
  );
}
