import { useRootTabNavigation } from '#app/Hooks';

/** The pages of a refund link have no back button: they all end on the home tab. */
export function useWayHome() {
  const tabs = useRootTabNavigation();
  return () => tabs.navigate('SearchEngine', {});
}
