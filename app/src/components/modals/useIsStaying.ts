import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useNavigationHelpers } from '#app/design-system/navigation';

/**
 * Asked just before money is taken or a change is confirmed. False once the traveller has left the
 * step, or is being asked whether to give up the change.
 */
export function useIsStaying() {
  const isMounted = useIsMounted();
  const { isOpen } = useNavigationHelpers();
  return () => isMounted() && !isOpen('CancelAfterSaleModal');
}
