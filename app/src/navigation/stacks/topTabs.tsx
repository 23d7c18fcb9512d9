// What all top tab navigators share.
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { screenLayout } from '#app/navigation/screenLayout';
import { isBrowser } from '#app/phone/platform';
import { TopTabBar } from './TopTabBar';

export const TOP_TABS = {
  screenLayout,
  tabBar: (bar: MaterialTopTabBarProps) => <TopTabBar {...bar} />,
};

export const TOP_TAB_OPTIONS = {
  // A tab is drawn when it is first opened.
  lazy: true,
  // In a browser, swiping between tabs blocks all scrolling.
  swipeEnabled: !isBrowser,
};

export const RAISED_BAR = { elevation: 2, boxShadow: '0 1px 2px #0000004d' };
