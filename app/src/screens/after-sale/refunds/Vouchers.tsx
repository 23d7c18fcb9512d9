import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { TileCard } from '#app/components/tiles/TileCard';
import { useRecredit } from '#app/components/vouchers/useRecredit';
import { VoucherCard } from '#app/components/vouchers/VoucherCard';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { Box, Image, RoundedBox, Text } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { Link, ScrollableContainer, SectionHeader } from '#app/DesignSystem';
import { useEffectOnChange } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { AfterSalesScreenProps } from '#app/routes';

const { actions, selectors } = Store.AfterSale;

export function Vouchers({ navigation }: AfterSalesScreenProps<'Vouchers'>) {
  const texts = useIntl().t('afterSale.vouchers');
  const { vouchers, status, load } = useBookingVouchers();
  const cause = useCause(selectors.vouchersErrorSelector);
  const hasNoBooking = useSelector(hasNoBookingSelector);

  // A link opens this page while its booking loads. The page below offers a new try.
  useEffectOnChange(hasNoBooking, () => {
    if (hasNoBooking) navigation.goBack();
  });

  if (status === 'error') return <NetworkProblem cause={cause} onRefresh={load} />;

  return (
    <ScrollableContainer paddingHorizontal="xs" paddingVertical="s">
      <SectionHeader title={texts.title} />
      <Box marginBottom="s">
        <Text centered>{texts.subtitle}</Text>
      </Box>
      {vouchers ? (
        <VoucherList vouchers={vouchers} isStale={status === 'loading'} reload={load} />
      ) : (
        <LargeLoader />
      )}
      <Box marginTop="s">
        <Link centered onPress={() => navigation.goBack()}>
          {texts.goBack}
        </Link>
      </Box>
    </ScrollableContainer>
  );
}

const hasNoBookingSelector = (state: CommonTypes.RootState) =>
  selectors.bookingStatusSelector(state) === 'error' && !selectors.bookingHasDataSelector(state);

/** No list until it has been loaded here: the store's may be from before a cancellation. */
function useBookingVouchers() {
  const dispatch = useDispatch();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const vouchers = useSelector(selectors.vouchersDataSelector);
  const status = useSelector(selectors.vouchersStatusSelector);
  const [loadedFor, setLoadedFor] = useState<string>();

  const load = () => {
    if (!bookingNumber) return;
    dispatch(actions.fetchVouchers(({ data }) => data && setLoadedFor(bookingNumber)));
  };
  useEffectOnChange(bookingNumber, load);

  return {
    vouchers: loadedFor && loadedFor === bookingNumber ? vouchers : undefined,
    status,
    load,
  };
}

type ListProps = { vouchers: APITypes.Voucher[]; isStale: boolean; reload: () => void };

function VoucherList({ vouchers, isStale, reload }: ListProps) {
  const { runningCode, recredit } = useRecredit(reload);
  const isAllDisabled = runningCode !== undefined || isStale;
  if (vouchers.length === 0) return <NoVoucher />;

  return vouchers.map(voucher => (
    <VoucherCard
      key={voucher.code}
      voucherInfos={voucher}
      disabled={isAllDisabled || voucher.status !== 'Available'}
      isLoading={voucher.code === runningCode}
      handleRecredit={code => recredit(code)}
    />
  ));
}

function NoVoucher() {
  const { label, description } = useIntl().t('afterSale.vouchers.noVoucher');

  return (
    <TileCard
      contentLeft={
        <Tile small disabled>
          <Image name="illuChefdebord" size={100} />
        </Tile>
      }
      contentRight={{ title: label, content: description, allowMultipleLineForTitle: true }}
    />
  );
}

const Tile = styled(RoundedBox)`
  min-height: 120px;
  justify-content: center;
  border-radius: 24px 24px 0 24px;
`;
