export { preventBackNavigation, useDisableGestureEffect, useInsteadOfBack } from './backGuards';
export { deeplinkWithoutOrigin } from './deeplinkWithoutOrigin';
export * from './nestedNavigation';
export { useModalNavigation } from './useModalNavigation';
export { useNavigationHelpers } from './useNavigationHelpers';
export { TabContext, useTabPressedEvent } from './useTabPressedEvent';
