import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';

/** The library's tab bar in our colours. A navigator's options override them. */
export function TopTabBar({ descriptors, ...props }: MaterialTopTabBarProps) {
  const { colors, font, spaces } = useTheme();

  const dressed = (options: MaterialTopTabNavigationOptions): MaterialTopTabNavigationOptions => ({
    tabBarActiveTintColor: colors.secondary.dark,
    tabBarInactiveTintColor: colors.grey.darker,
    tabBarPressColor: options.tabBarActiveTintColor ?? colors.secondary.dark,
    tabBarAccessibilityLabel:
      typeof options.tabBarLabel === 'string' ? options.tabBarLabel : undefined,
    ...options,
    tabBarStyle: [{ backgroundColor: colors.common.white }, options.tabBarStyle],
    tabBarIndicatorStyle: [
      { backgroundColor: colors.secondary.dark },
      options.tabBarIndicatorStyle,
    ],
    tabBarLabelStyle: [
      {
        fontFamily: fontFamiliesByWeight.normal,
        fontWeight: 'normal',
        fontSize: font.size.l,
        lineHeight: font.size.l,
        margin: spaces.xxxs,
        textAlign: 'center',
        textTransform: 'uppercase',
      },
      options.tabBarLabelStyle,
    ],
  });

  const entries = Object.entries(descriptors).map(([key, tab]) => [
    key,
    { ...tab, options: dressed(tab.options) },
  ]);
  return <MaterialTopTabBar {...props} descriptors={Object.fromEntries(entries)} />;
}
