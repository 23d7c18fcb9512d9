// What all top tab navigators share.
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { screenLayout } from '#app/navigation/screenLayout';
import { isBrowser } from '#app/phone/platform';
import { TopTabBar } from './TopTabBar';

export const TOP_TABS = {
  screenLayout,
  tabBar: (bar: MaterialTopTabBarProps) => <TopTabBar {...bar} />,
};

/** In a browser, swiping between tabs blocks all scrolling. */
export const CAN_SWIPE = !isBrowser;

export const RAISED_BAR = { elevation: 2, boxShadow: '0 1px 2px #0000004d' };
