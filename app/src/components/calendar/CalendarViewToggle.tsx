import { isNarrowWindow } from '#app/components/search/isNarrowWindow';
import { Icon, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

const VIEWS = [
  { view: 'byWeeks', icon: 'calendarFiveDays16', label: 'journeyResults.calendar.byWeek' },
  { view: 'byMonth', icon: 'calendarMonth16', label: 'journeyResults.calendar.byMonth' },
] as const;

export type CalendarView = (typeof VIEWS)[number]['view'];

type Props = { active?: CalendarView; onChange(view: CalendarView): void };

export function CalendarViewToggle({ active = 'byWeeks', onChange }: Props) {
  const { t } = useIntl();
  const { common, grey } = useTheme().colors;

  return (
    <Centre centeredContent>
      <Pill shrinked>
        {VIEWS.map(({ view, icon, label }) => {
          const isActive = view === active;
          return (
            <Choice
              key={view}
              role="button"
              aria-selected={isActive}
              onPress={() => onChange(view)}
            >
              <Icon name={icon} color={isActive ? common.white : undefined} onLeft={6} />
              <ChoiceLabel weight={500} color={isActive ? common.white : grey.dark}>
                {t(label)}
              </ChoiceLabel>
            </Choice>
          );
        })}
      </Pill>
    </Centre>
  );
}

const Centre = styled(Row)`
  width: 100%;
  margin-bottom: 20px;
`;

const Pill = styled(Row)`
  border: 1px solid ${activeTheme.colors.grey.lighter};
  border-radius: 20px;
  background-color: ${activeTheme.colors.common.white};
`;

const Choice = styled(Touchable)`
  flex-direction: row;
  flex-shrink: 1;
  align-items: center;
  justify-content: center;
  padding: 12px ${isNarrowWindow ? 12 : 22}px;
  border-radius: 20px;
  background-color: ${({ theme: { colors }, 'aria-selected': isActive }) =>
    isActive ? colors.primary.main : colors.common.white};
`;

const ChoiceLabel = styled(Text)`
  flex-shrink: 1;
`;
