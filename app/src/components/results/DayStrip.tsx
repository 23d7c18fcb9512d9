import { StyleSheet, View, type ViewProps } from 'react-native';
import { onKeys } from '#app/design-system/accessibility/keyboard';
import { CircleButton } from '#app/design-system/buttons/CircleButton';
import { Row } from '#app/design-system/primitives';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { longDateOf, useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import { ResultsDayItem } from './ResultsDayItem';
import { centreOf, type StripDay, type StripDays } from './stripDays';

export type DayStripProps = {
  days: StripDays;
  previousDisabled?: boolean;
  nextDisabled?: boolean;
  isLoading: boolean;
  onPreviousPressed(): void;
  onNextPressed(): void;
  onDayPressed(date: string): void;
};

export function DayStrip(props: DayStripProps) {
  const { days, onPreviousPressed, onNextPressed, onDayPressed } = props;
  const { t } = useIntl();
  const { selected } = centreOf(days);
  const adjustable = useAdjustable(props);

  return (
    <Strip {...(!isBrowser && adjustable)}>
      {/* A browser's slider may hold no buttons, so there it lies over them. */}
      {isBrowser && selected ? (
        <View {...adjustable} style={[StyleSheet.absoluteFill, OVERLAY]} />
      ) : null}
      <Arrow>
        <CircleButton
          {...ARROW}
          icon="dropdownLeft16"
          testID="arrowLeft"
          aria-label={t('journeyResults.calendar.earlierDays')}
          disabled={props.previousDisabled}
          onPress={() => onPreviousPressed()}
        />
      </Arrow>
      {Object.values(days).map(day => (
        <ResultsDayItem
          key={day.date}
          {...day}
          selected={day === selected}
          onPress={onDayPressed}
        />
      ))}
      <Arrow>
        <CircleButton
          {...ARROW}
          icon="dropdownRight16"
          testID="arrowRight"
          aria-label={t('journeyResults.calendar.laterDays')}
          disabled={props.nextDisabled}
          onPress={() => onNextPressed()}
        />
      </Arrow>
    </Strip>
  );
}

/** For screen reader and keyboard the strip is one control that steps from day to day. */
function useAdjustable({ days, isLoading, onDayPressed }: DayStripProps): ViewProps {
  const { l, currentLocale } = useIntl();
  const { previous, selected, next } = centreOf(days);

  const date = selected && longDateOf(selected.date, currentLocale);
  const price = selected?.price ? l('currency', selected.price) : '';
  const label = date ? `${date} , ${price}` : '';

  const stepTo = (day?: StripDay) => () => {
    if (day && !day.disabled) onDayPressed(day.date);
  };
  const [increment, decrement] = [stepTo(next), stepTo(previous)];

  if (isBrowser)
    return {
      role: 'slider',
      'aria-busy': isLoading,
      tabIndex: 0,
      'aria-label': label,
      'aria-valuetext': label,
      ...onKeys({ ArrowRight: increment, ArrowLeft: decrement }),
    };

  return {
    accessible: true,
    accessibilityRole: isLoading ? 'none' : 'adjustable',
    accessibilityLabel: isLoading ? '' : label,
    accessibilityActions: ACTIONS,
    onAccessibilityAction({ nativeEvent: { actionName } }) {
      if (actionName === 'increment') increment();
      if (actionName === 'decrement') decrement();
    },
  };
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

const OVERLAY = { zIndex: zIndex.elevated, pointerEvents: 'none', outlineOffset: -2 } as const;

const ARROW = { small: true, grey: true, hitSlop: 12, tabIndex: -1 } as const;

const Strip = styled(Row)`
  align-items: flex-end;
  justify-content: space-between;
`;

const Arrow = styled.View`
  min-height: 50px;
  justify-content: center;
  padding-horizontal: 6px;
  border-bottom-width: 1px;
  border-bottom-color: ${activeTheme.colors.grey.lighter};
  background-color: ${activeTheme.colors.common.white};
`;
