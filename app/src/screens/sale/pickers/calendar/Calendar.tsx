import type { APITypes } from '@zenta/core';
import { useState } from 'react';
import { hasHomeBar } from '#app/design-system/platformHelpers';
import { Box, LinearGradient } from '#app/design-system/primitives';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { Button, InputCheckbox, Modal } from '#app/DesignSystem';
import { useIntl, useToday } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useFinishPicking } from '../useFinishPicking';
import { CalendarInputs } from './CalendarInputs';
import { isConfirmation, startPicking, withDates } from './datePicking';
import { MonthList } from './MonthList';

export function Calendar({ route: { params } }: ModalProps<'CalendarModal'>) {
  const { isAfterSales, isComparePrices = false } = params;
  const { t } = useIntl();
  const [picking, setPicking] = useState(() => startPicking(params));
  const [comparePrices, setComparePrices] = useState(isComparePrices);
  const finish = useFinishPicking(params.handleReturn);
  const { direction, selection } = picking;
  const today = useToday();

  const hasChanged = picking.updated || (!isAfterSales && comparePrices !== isComparePrices);

  const validate = () =>
    finish(() => {
      params.handleDateChange(selection);
      params.handleComparePricesCheckBoxChange?.(comparePrices);
    });

  const selectDay = (day: APITypes.Day) =>
    isConfirmation(picking, day)
      ? validate()
      : setPicking(withDates(picking, { [direction]: day }));

  return (
    <Modal
      fullScreen
      title={t(`journeySearch.form.${direction}DateField.label`)}
      onClose={params.handleReturn}
    >
      <Page>
        {params.displayInputs ? (
          <Inputs padding="xs">
            <CalendarInputs
              picking={picking}
              isOutboundLocked={params.isOutboundInputLocked}
              isInboundEditable={params.isInboundInputEditable}
              isInboundClearable={!isAfterSales && !params.isOutboundInputLocked}
              onChange={setPicking}
            />
            {isAfterSales ? null : (
              <InputCheckbox
                text={t('journeySearch.form.comparePricesText')}
                checked={comparePrices}
                onCheck={setComparePrices}
              />
            )}
          </Inputs>
        ) : null}
        <MonthList
          key={`${direction} ${today}`}
          picking={picking}
          searchParams={params.searchParams}
          isAfterSales={isAfterSales}
          allowPastDate={params.allowPastDate}
          onSelectDay={selectDay}
        />
        <LinearGradient isBottom height={100} />
        {hasChanged && (selection.outbound || selection.inbound) ? (
          <Floating marginHorizontal="xs" marginBottom={hasHomeBar() ? 'l' : 'xs'}>
            <Button big block secondary label={t('common.cta.validate')} onPress={validate} />
          </Floating>
        ) : null}
      </Page>
    </Modal>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.common.white};
`;

const Inputs = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
  border-bottom-width: 1px;
  border-bottom-color: ${activeTheme.colors.grey.lighter};
`;

const Floating = styled(Box)`
  position: absolute;
  z-index: ${zIndex.elevated};
  right: 0;
  bottom: 0;
  left: 0;
`;
