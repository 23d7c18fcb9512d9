import { Icon, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { useRowCount } from './useRowCount';

export function WhoTravelsHeader({ title, babyCount = 0 }: { title: string; babyCount?: number }) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;
  const counters = [
    { group: 'adults', icon: 'adult24', count: useRowCount('adults') },
    { group: 'children', icon: 'child24', count: useRowCount('children') },
    { group: 'nbBabies', icon: 'baby24', count: babyCount },
  ] as const;

  return (
    <Header>
      <Title role="heading" aria-level={2} size="xl" weight={500} color={primary.dark}>
        {title}
      </Title>
      {counters
        .filter(({ group, count }) => group === 'adults' || count > 0)
        .map(({ group, icon, count }) => (
          <Counter
            key={group}
            accessible
            role="img"
            aria-label={t(`common.travelersSummary.${group}`, { count })}
          >
            <Icon name={icon} size={24} color={primary.dark} />
            <Text weight={500}>{count}</Text>
          </Counter>
        ))}
    </Header>
  );
}

const Header = styled.View`
  flex-flow: row wrap;
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Title = styled(Text)`
  width: 100%;
`;

const Counter = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${activeTheme.spaces.xxxs}px;
  padding: ${activeTheme.spaces.xxxs}px ${activeTheme.spaces.xxs}px;
  border-radius: 8px;
  background-color: ${activeTheme.colors.primary.light};
`;
