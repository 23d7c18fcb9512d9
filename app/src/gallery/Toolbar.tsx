import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon, Row, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { SWITCHES, useOptions } from './options';

export function Toolbar() {
  const { options, set } = useOptions();

  return (
    <Bar edges={['top']}>
      <Row centeredAlign padding="xxs" role="toolbar">
        <Home role="link" accessibilityLabel="All pages" onPress={() => set({ page: '' })}>
          <Icon name="burger24" onLeft />
          <Caption numberOfLines={1}>{options.page || 'gallery'}</Caption>
        </Home>
        <Switch name="theme" />
        <Switch name="lang" />
        <Switch name="text" />
      </Row>
    </Bar>
  );
}

/** Each press takes the next value. */
function Switch({ name }: { name: keyof typeof SWITCHES }) {
  const { options, set } = useOptions();
  const values: readonly string[] = SWITCHES[name];
  const next = values[(values.indexOf(options[name]) + 1) % values.length];

  return (
    <Chip
      role="button"
      accessibilityLabel={`${name}: ${options[name]}`}
      onPress={() => set({ [name]: next })}
    >
      <Caption>{name === 'text' ? `${options.text} %` : options[name]}</Caption>
    </Chip>
  );
}

const Bar = styled(SafeAreaView)`
  border-bottom-width: 1px;
  border-bottom-color: ${activeTheme.colors.grey.lighter};
  background-color: ${activeTheme.colors.common.white};
`;

const Home = styled(Touchable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  padding: ${activeTheme.spaces.xxs}px;
`;

const Chip = styled(Touchable)`
  margin-left: ${activeTheme.spaces.xxxs}px;
  padding: ${activeTheme.spaces.xxs}px 12px;
  border-radius: 16px;
  background-color: ${activeTheme.colors.primary.light};
`;

// Fixed size, so that the switches do not move when they change the text size.
const Caption = styled.Text`
  color: ${activeTheme.colors.common.black};
  font-family: '${fontFamiliesByWeight.medium}';
  font-size: 12px;
`;
