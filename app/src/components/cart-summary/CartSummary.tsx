import { SectionHeader } from '../../design-system/headers/SectionHeader';
import { useGreyNavigationBarColor } from '../../design-system/hooks/navigationBarColor';
import { Box, Dividers } from '../../design-system/primitives';
import { ScrollableContainer } from '../../design-system/scrolling/ScrollableContainer';
import { useIntl } from '../../intl';
import { AfterSaleCountdown } from '../after-sale/AfterSaleCountdown';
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
