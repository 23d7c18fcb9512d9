import { Icon, type IconName, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

type Tab = { focused: boolean; color: string };

/** The icon of the shown tab rises a little. */
export function TabIcon({ name, focused, color }: Tab & { name: IconName }) {
  const isRaised = !useTheme().infos.isLandscape && focused;
  const padding = {
    paddingTop: isRaised ? 4 : 12,
    paddingBottom: isRaised ? 2 : 8,
    paddingHorizontal: 5,
  };

  return <Icon name={name} size={20} color={color} style={padding} />;
}

export function TabLabel({ focused, color, children }: Tab & { children: string }) {
  return (
    <Underlined style={{ borderBottomColor: focused ? color : 'transparent' }}>
      <Text
        centered
        size="xs"
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        allowFontScaling={false}
      >
        {children}
      </Text>
    </Underlined>
  );
}

const Underlined = styled.View`
  padding-bottom: 2px;
  border-bottom-width: 2px;
`;
