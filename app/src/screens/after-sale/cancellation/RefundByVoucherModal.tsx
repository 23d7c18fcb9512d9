import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ChangeActions } from '#app/components/after-sale/ChangeActions';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { Button, HTML, InputCheckbox, Modal } from '#app/DesignSystem';
import { useAfterSalesNavigation, useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { isRefunded, priceOfTicked } from './segmentsSelection';
import { useRefundSegmentsSelection } from './useRefundSegmentsSelection';

const { actions, selectors } = Store.AfterSale;

/** Cancels the trains that the traveller ticks. A voucher pays them back. */
export function RefundByVoucherModal() {
  const { t, l } = useIntl();
  const isLoading = useSelector(selectors.bookingStatusSelector) === 'loading';
  const { boxes, price, tickedIds } = useTrainBoxes();
  const { cancel, isSending } = useCancellation();

  return (
    <Modal noClose title={t('common.modal.refundByVoucher.title')} headIconNames={['go48']}>
      <Explanation />
      {isLoading ? (
        <LargeLoader />
      ) : (
        <Boxes marginTop="s">
          {boxes.map(box => (
            <TrainBox key={box.segment.serviceIdentifier} {...box} />
          ))}
          {price === undefined ? null : (
            <Text centered weight={500} aria-live="polite">
              {t('common.modal.refundByVoucher.price', { price: l('currency', price) })}
            </Text>
          )}
        </Boxes>
      )}
      {/* A slow load can be given up. A cancellation that has been sent cannot. */}
      <ChangeActions isSending={isLoading ? isSending : false}>
        {isLoading ? null : (
          <Button
            label={t('common.continue')}
            disabled={tickedIds.length === 0}
            onPress={() => cancel(tickedIds)}
          />
        )}
      </ChangeActions>
    </Modal>
  );
}

/** A box for each train of the booking, those of the outbound journey first. */
function useTrainBoxes() {
  const booking = useSelector(selectors.bookingSelector);
  const selection = useRefundSegmentsSelection(booking);

  const journeyOf = (direction: APITypes.Direction, ticks?: boolean[], disabled?: boolean[]) => {
    const boxes = (booking?.[direction]?.segments ?? [])
      .map((segment, index) => ({
        segment,
        checked: !!ticks?.[index],
        disabled: disabled?.[index],
        onCheck: (value: boolean) => selection.setCheckedSegment(direction, index, value),
      }))
      .filter(({ segment }) => !isRefunded(segment));

    return {
      boxes,
      ticks: boxes.map(({ checked }) => checked),
      price: booking?.[direction]?.price ?? 0,
    };
  };
  const journeys = [
    journeyOf(
      'outbound',
      selection.isOutboundSegmentsChecked,
      selection.isOutboundSegmentsDisabled,
    ),
    journeyOf('inbound', selection.isInboundSegmentsChecked, selection.isInboundSegmentsDisabled),
  ];
  const boxes = journeys.flatMap(journey => journey.boxes);

  return {
    boxes,
    price: priceOfTicked(journeys),
    tickedIds: boxes.filter(box => box.checked).map(box => box.segment.serviceIdentifier),
  };
}

function useCancellation() {
  const request = useRequest();
  const modals = useModalNavigation();
  const afterSales = useAfterSalesNavigation();
  const [isSending, setSending] = useState(false);

  async function cancel(segments: string[]) {
    setSending(true);
    const result = await request(done => actions.cancelJourneysBooking({ segments }, done));
    setSending(false);
    if (hasFailed(result)) modals.navigate('ErrorModal', { cause: causeOf(result) });
    else afterSales.navigate('Vouchers');
  }

  return { cancel, isSending };
}

function Explanation() {
  const { t } = useIntl();
  const { colors, font } = useTheme();
  const html = useSelector(selectors.cancelOverridesSelector).booking?.messageCancelModalContent;
  if (!html) return <Text centered>{t('common.modal.refundByVoucher.subtitle')}</Text>;

  const bold = { fontWeight: 'normal', color: colors.primary.main } as const;
  return (
    <HTML
      source={{ html }}
      baseStyle={{ fontSize: font.size.m, color: colors.common.black, textAlign: 'center' }}
      tagsStyles={{ p: { margin: 0 }, b: bold, strong: bold }}
    />
  );
}

type TrainBoxProps = ReturnType<typeof useTrainBoxes>['boxes'][number];

function TrainBox({ segment, ...box }: TrainBoxProps) {
  const { askForRefund } = useIntl().t('common.modal.refundByVoucher');
  const { primary } = useTheme().colors;
  const message = segment.cancelOverrides?.[0]?.messageCancelModal;

  return (
    <InputCheckbox
      {...box}
      testID={segment.serviceIdentifier}
      label={`${askForRefund} ${segment.departureStation.name} - ${segment.arrivalStation.name}`}
      highlight={message ? `\n${message}` : undefined}
      highlightColor={primary.main}
      isAlwaysHighlighted
      accessibilityHint={message}
    />
  );
}

const Boxes = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;
