import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { useGreyNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { Link } from '#app/design-system/links/Link';
import { PageLoader } from '#app/design-system/loaders/PageLoader';
import { useRootTabNavigation } from '#app/design-system/navigation';
import { Box, Icon, Image, Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { VoucherCard } from './VoucherCard';

type Props = {
  vouchers: readonly APITypes.Voucher[];
  isLoading?: boolean;
  disabled?: boolean;
  /** The voucher that is being recredited. */
  loadingCode?: string;
  handleRecredit(code: string, associatedBookingNumber?: string): void;
};

export function VouchersAccount({
  vouchers,
  isLoading,
  disabled,
  loadingCode,
  handleRecredit,
}: Props) {
  const texts = useIntl().t('user.vouchers');
  const { common, primary, secondary } = useTheme().colors;
  useGreyNavigationBarColor();

  if (isLoading) return <PageLoader />;

  if (vouchers.length === 0)
    return (
      <ScrollableContainer padding="s" backgroundColor={common.white}>
        <Head marginTop="l">
          <Image
            name="illuChefdebord"
            width={90}
            height={120}
            accessibilityLabel="illuChefdebord"
          />
          <Text role="heading" centered size="l" weight={500}>
            {texts.noVouchers}
          </Text>
        </Head>
        <MissingVoucherHint centered />
      </ScrollableContainer>
    );

  return (
    <ScrollableContainer padding="xs">
      <Head marginTop="xxs">
        <Icon name="ticket48" size={48} color={primary.main} fill={secondary.main} />
        <Text role="heading" centered size="l" weight={500}>
          {texts.title}
        </Text>
      </Head>
      <MissingVoucherHint />
      {vouchers.map(voucher => (
        <VoucherCard
          key={voucher.code}
          voucherInfos={voucher}
          disabled={disabled || voucher.status !== 'Available'}
          isLoading={voucher.code === loadingCode}
          handleRecredit={handleRecredit}
        />
      ))}
    </ScrollableContainer>
  );
}

function MissingVoucherHint({ centered }: { centered?: boolean }) {
  const { info, myBookings } = useIntl().t('user.vouchers');
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();

  const openBookings = () => {
    dispatch(Store.User.actions.fetchBookings());
    tabs.navigate('MyBookings');
  };

  return (
    <Box marginVertical="xs">
      <Text centered={centered}>
        {info}
        <Link asText accessibilityRole="link" onPress={openBookings}>
          {myBookings}
        </Link>
      </Text>
      <RepeatedLink>
        <Link onPress={openBookings}>{myBookings}</Link>
      </RepeatedLink>
    </Box>
  );
}

const Head = styled(Box)`
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;
