export {
  useBlueNavigationBarColor,
  useGreyNavigationBarColor,
  useWhiteNavigationBarColor,
} from './design-system/hooks/navigationBarColor';
export { useAndroidBackHandler } from './design-system/hooks/useAndroidBackHandler';
export { useCallbackOnceWithEnabler } from './design-system/hooks/useCallbackOnceWithEnabler';
export { useKeyboard } from './design-system/hooks/useKeyboard';
export { usePreviousValue } from './design-system/hooks/usePreviousValue';
export { usePromiseSubscription } from './design-system/hooks/usePromiseSubscription';
export { useScroll } from './design-system/hooks/useScroll';
export { useStateWithSideEffect } from './design-system/hooks/useStateWithSideEffect';
export { useTravelTime, useTravelTimes } from './design-system/hooks/useTravelTimes';
export {
  TabContext,
  useAfterSalesNavigation,
  useDisableGestureEffect,
  useFavouritesNavigation,
  useModalNavigation,
  useMoreNavigation,
  useMyFavouritesNavigation,
  useNavigationHelpers,
  useRootTabNavigation,
  useSalesNavigation,
  useTabPressedEvent,
  useUserNavigation,
} from './design-system/navigation';
export { useUxTracker } from './tracking/useUxTracker';
export { useEcommerceTracker } from './tracking/funnel/useEcommerceTracker';
