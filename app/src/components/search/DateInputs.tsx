import type { APITypes } from '@zenta/core';
import { Icon, Touchable } from '#app/design-system/primitives';
import styled, { zIndex } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { getMomentTzDate, useIntl } from '#app/intl';
import { isNarrowWindow } from './isNarrowWindow';
import { PickerField, type PickerFieldProps } from './PickerField';

type DateInput = Omit<PickerFieldProps, 'value'> & { date?: APITypes.Day };

type Props = Record<APITypes.Direction, DateInput> & {
  /** Without it the return has no cross. */
  onClearInbound?(): void;
};

/** The two dates of a trip, side by side. */
export function DateInputs({ outbound, inbound, onClearInbound }: Props) {
  const { t } = useIntl();
  // Half the width would cut a date in large type.
  const isStacked = useIsLargeType();

  const shown = ({ date, ...field }: DateInput) => ({
    ...field,
    value: date && getMomentTzDate(date).format(t('date.formats.tiny')),
  });

  return (
    <Pair $isStacked={isStacked}>
      <Half $isStacked={isStacked} style={RAISED}>
        <PickerField
          accessibilityLabel={t('form.outboundDate.label')}
          placeholder={t('form.outboundDate.placeholder')}
          leftIcon="calendarDate16"
          {...shown(outbound)}
          style={[PADDING, outbound.style]}
        />
      </Half>
      <Half $isStacked={isStacked}>
        <PickerField
          accessibilityLabel={t('form.inboundDate.label')}
          placeholder={t('form.inboundDate.placeholderAppInput')}
          leftIcon="calendarDate16"
          inputMaskStyle={inbound.date ? undefined : LIGHT}
          {...shown(inbound)}
          style={[PADDING, inbound.style, onClearInbound && ROOM_FOR_CROSS]}
        />
        {onClearInbound ? (
          <Cross
            role="button"
            aria-label={t('journeySearch.form.deleteInboundDate')}
            hitSlop={CROSS_REACH}
            onPress={onClearInbound}
          >
            <Icon name="cross16" />
          </Cross>
        ) : null}
      </Half>
    </Pair>
  );
}

const LIGHT = { fontFamily: fontFamiliesByWeight.light };
const RAISED = { zIndex: zIndex.elevated };
const PADDING = isNarrowWindow && { paddingLeft: 8 };
const ROOM_FOR_CROSS = { paddingRight: 26 };
const CROSS_REACH = { left: 15, right: 15 };

const Pair = styled.View<{ $isStacked: boolean }>`
  z-index: ${zIndex.elevated};
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: ${({ theme: { spaces }, $isStacked }) => ($isStacked ? spaces.xs : spaces.xxs)}px;
`;

const Half = styled.View<{ $isStacked: boolean }>`
  ${({ $isStacked }) => !$isStacked && 'flex: 1;'}
`;

const Cross = styled(Touchable)`
  position: absolute;
  z-index: ${zIndex.stratospheric};
  top: 0;
  right: 0;
  width: 32px;
  height: 48px;
  align-items: center;
  justify-content: center;
`;
