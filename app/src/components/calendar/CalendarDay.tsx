import type { Dayjs } from 'dayjs';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Badge } from '#app/design-system/notices/Badge';
import { Text, Touchable, type TouchableProps } from '#app/design-system/primitives';
import styled, { css, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { width } from '#app/design-system/windowMetrics';
import { getMomentTzDate, longDateOf, useIntl } from '#app/intl';
import { calendarDayLook, type DayState } from './calendarDayLook';

type Props = Omit<TouchableProps, 'children' | 'disabled'> &
  DayState & { date: Dayjs | string; empty?: boolean };

const IS_NARROW = width <= 320;

export function CalendarDay(props: Props) {
  const { date, price, isBestPrice, isPromo, selected, highlighted, empty, ...touchable } = props;
  const { disabled } = touchable;
  const { t, l, currentLocale } = useIntl();
  const theme = useTheme();
  const tagFont = useCappedSize(IS_NARROW ? 'xxs' : 'xs');
  if (empty) return <EmptyCalendarDay />;

  const state = { price, isBestPrice, isPromo, selected, highlighted, disabled };
  const look = calendarDayLook(state, theme);
  const day = getMomentTzDate(date);
  const priceText = typeof price === 'number' ? l('currency', price) : undefined;

  return (
    <Cell
      role="button"
      accessible={!disabled}
      aria-hidden={disabled}
      aria-selected={!!selected}
      accessibilityLabel={withPause(
        longDateOf(day, currentLocale),
        priceText,
        isBestPrice && t('common.accessibility.bestPriceOfMonth'),
        selected && t('common.accessibility.confirmSelection'),
      )}
      {...touchable}
      $look={look}
    >
      <Content $isRaised={look.showsPromo}>
        <DayNumber size="xs" color={look.number}>
          {day.format('D')}
        </DayNumber>
        <PriceTag
          small={IS_NARROW}
          textStyle={tagFont}
          label={priceText}
          backgroundColor={look.tag}
        />
      </Content>
    </Cell>
  );
}

/** Takes the place of a day in a month's grid. */
export const EmptyCalendarDay = () => <Blank aria-hidden />;

const place = css`
  width: 14%;
  min-height: ${width / 7}px;
`;

const Blank = styled.View`
  ${place}
`;

const Cell = styled(Touchable)<{ $look: ReturnType<typeof calendarDayLook> }>`
  ${place}
  align-items: center;
  justify-content: center;
  border: 1px solid
    ${({ theme: { colors }, $look }) =>
      $look.showsPromo ? colors.secondary.main : colors.common.white};
  border-top-width: ${({ $look }) => ($look.showsPromo ? 3 : 1)}px;
  background-color: ${({ $look }) => $look.background};
`;

const Content = styled.View<{ $isRaised: boolean }>`
  min-width: 40px;
  max-width: 100%;
  margin-top: ${({ $isRaised }) => ($isRaised ? -3 : 0)}px;
`;

const DayNumber = styled(Text)`
  margin-bottom: 2px;
  padding-horizontal: 4px;
  text-align: right;
`;

// Narrower at the sides than other badges, so that a price with cents stays on one line.
const PriceTag = styled(Badge)`
  padding-left: 3px;
  padding-right: 3px;
`;
