export {
  useBlueNavigationBarColor,
  useGreyNavigationBarColor,
  useWhiteNavigationBarColor,
} from './design-system/hooks/navigationBarColor';
export { useAndroidBackHandler } from './design-system/hooks/useAndroidBackHandler';
export { useCallbackOnceWithEnabler } from './design-system/hooks/useCallbackOnceWithEnabler';
export { useEffectOnChange } from './design-system/hooks/useEffectOnChange';
export { useInterval } from './design-system/hooks/useInterval';
export { useIsMounted } from './design-system/hooks/useIsMounted';
export { useKeyboard } from './design-system/hooks/useKeyboard';
export { useLatest } from './design-system/hooks/useLatest';
export { usePreviousValue } from './design-system/hooks/usePreviousValue';
export { usePromiseSubscription } from './design-system/hooks/usePromiseSubscription';
export { useRequestEnd } from './design-system/hooks/useRequestEnd';
export { useScroll } from './design-system/hooks/useScroll';
export { useStableValue } from './design-system/hooks/useStableValue';
export { useStateWithSideEffect } from './design-system/hooks/useStateWithSideEffect';
export { useTravelTime, useTravelTimes } from './design-system/hooks/useTravelTimes';
export {
  TabContext,
  useAfterSalesNavigation,
  useDisableGestureEffect,
  useFavouritesNavigation,
  useInsteadOfBack,
  useModalNavigation,
  useMoreNavigation,
  useMyFavouritesNavigation,
  useNavigationHelpers,
  useRootTabNavigation,
  useSalesNavigation,
  useTabPressedEvent,
  useUserNavigation,
} from './design-system/navigation';
export { useStayWhile } from './design-system/navigation/backGuards';
export { useIsOnTop } from './design-system/navigation/useIsOnTop';
export { useUntilInFront, useWhileInFront } from './design-system/navigation/useWhileInFront';
export { useUxTracker } from './tracking/useUxTracker';
