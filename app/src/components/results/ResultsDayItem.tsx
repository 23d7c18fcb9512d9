import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, css, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { width } from '#app/design-system/windowMetrics';
import { getMomentTzDate, useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import type { StripDay } from './stripDays';

type Props = Omit<StripDay, 'disabled'> & {
  selected: boolean;
  disabled?: boolean;
  onPress(date: string): void;
};

const ARROWS_WIDTH = 72;
/** As a part of the font size, with some space between two prices. */
const DIGIT_WIDTH = 0.7;

/** On phones a price shrinks by itself to fit its day, which no browser can do. */
function usePriceSize(price: string, selected: boolean) {
  const { fontSize } = useCappedSize(selected ? 'l' : 'm');
  if (!isBrowser) return { fontSize };

  // The selected day is twice as wide as each of the four others.
  const room = ((width - ARROWS_WIDTH) / 6) * (selected ? 2 : 1);
  return { fontSize: Math.min(fontSize, room / (price.length * DIGIT_WIDTH)) };
}

export function ResultsDayItem({ date, price, isBestPrice, selected, disabled, onPress }: Props) {
  const { l, currentLocale = '' } = useIntl();
  const { secondary } = useTheme().colors;
  const day = getMomentTzDate(date).locale(currentLocale);
  const dateStyle = useCappedSize('xs');
  const dateColor = selected ? secondary.dark : undefined;
  const priceText = price === null ? '-' : l('currency', price);
  // French abbreviations already end with a full stop.
  const weekday = `${day.format('ddd').replace('.', '').toUpperCase()}. `;

  return (
    <Tab
      testID={`Day-${date}`}
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      noFeedback={selected}
      onPress={() => onPress(date)}
      $isSelected={selected}
    >
      <Text color={dateColor} style={dateStyle} numberOfLines={1}>
        {selected ? weekday : null}
        <Text weight="medium" color={dateColor} style={dateStyle}>
          {day.format('DD/MM')}
        </Text>
      </Text>
      <Text
        weight={selected ? 'medium' : 'normal'}
        color={isBestPrice && !disabled ? secondary.dark : undefined}
        style={usePriceSize(priceText, selected)}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {priceText}
      </Text>
    </Tab>
  );
}

const selectedTab = css`
  flex: 2;
  min-height: 60px;
  border-top-width: 2px;
  border-top-color: ${activeTheme.colors.secondary.main};
`;

const otherTab = css`
  flex: 1;
  min-height: 50px;
  border-bottom-width: 1px;
  border-bottom-color: ${activeTheme.colors.grey.lighter};
`;

const Tab = styled(Touchable)<{ $isSelected: boolean }>`
  align-items: center;
  justify-content: center;
  gap: 2px;
  opacity: ${({ disabled }) => (disabled ? 0.4 : 1)};
  background-color: ${({ theme: { colors }, disabled }) =>
    disabled ? colors.state.disabled.background : colors.common.white};
  ${({ $isSelected }) => ($isSelected ? selectedTab : otherTab)}
`;
