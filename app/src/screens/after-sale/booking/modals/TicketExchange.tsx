import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ChangeActions } from '#app/components/after-sale/ChangeActions';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Button, InputCheckbox, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { useScreenView } from '#app/tracking/screenViews';
import { feeLine } from './feeLine';
import { useExchangeStart } from './useExchangeStart';

const { selectors } = Store.AfterSale;

const SCREEN_VIEW = {
  // What the reports expect while no journey is ticked.
  template: 'inbound',
  funnel_type: '',
  screen_class: '/after-sales/exchange-ticket',
  screen_name: 'after sales - exchange ticket',
};

export function TicketExchange() {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const texts = t('common.modal.ticketExchange');
  const isLoading = useSelector(selectors.bookingStatusSelector) === 'loading';
  const hasInbound = useSelector(selectors.bookingHasInboundSelector);
  const { canRebookOutbound, canRebookInbound } = useSelector(selectors.bookingRulesSelector);
  const [isOutboundTicked, tickOutbound] = useState(false);
  const [isInboundTicked, tickInbound] = useState(false);
  const outboundExchange = isOutboundTicked && canRebookOutbound;
  const inboundExchange = isInboundTicked && canRebookInbound;
  const start = useExchangeStart({ outboundExchange, inboundExchange });
  useScreenView(SCREEN_VIEW);

  return (
    <Modal noClose title={texts.title} headIconNames={['go48']}>
      <Text centered>{texts.description}</Text>
      {isLoading ? (
        <>
          <LargeLoader />
          <ChangeActions />
        </>
      ) : (
        <>
          <JourneyBox direction="outbound" checked={outboundExchange} onCheck={tickOutbound} />
          {hasInbound ? (
            <JourneyBox direction="inbound" checked={inboundExchange} onCheck={tickInbound} />
          ) : null}
          {canRebookOutbound && canRebookInbound ? (
            <Box marginTop="s">
              <Text centered size="s" color={grey.darker}>
                {`${texts.hintHead} ${texts.hintTail}`}
              </Text>
            </Box>
          ) : null}
          <ChangeActions>
            <Button
              testID="continue"
              label={t('common.continue')}
              disabled={!outboundExchange && !inboundExchange}
              onPress={start}
            />
          </ChangeActions>
        </>
      )}
    </Modal>
  );
}

type BoxProps = {
  direction: APITypes.Direction;
  checked: boolean;
  onCheck(checked: boolean): void;
};

function JourneyBox({ direction, checked, onCheck }: BoxProps) {
  const intl = useIntl();
  const { primary, secondary } = useTheme().colors;
  const side = direction === 'outbound' ? 'Outbound' : 'Inbound';
  const rules = useSelector(selectors.bookingRulesSelector);
  const terms = {
    fee: rules[`${direction}Fees`],
    hasFlex: useSelector(selectors.bookingHasFlexOptionSelector(direction)),
    rebookOverrides: useSelector(selectors.rebookOverridesByDirectionSelector(direction)),
  };
  const line = rules[`canRebook${side}`] ? feeLine(terms, intl) : undefined;

  return (
    <Box marginTop="s">
      <InputCheckbox
        isAlwaysHighlighted
        boldLabel={false}
        text={intl.t(`common.modal.ticketExchange.change${side}`)}
        label={line?.label ? `${line.label} ` : undefined}
        highlight={line?.message}
        highlightColor={line?.isGoodNews ? primary.main : secondary.dark}
        accessibilityHint={[line?.label, line?.message].filter(Boolean).join(' ')}
        disabled={!line}
        checked={checked}
        onCheck={onCheck}
      />
    </Box>
  );
}
