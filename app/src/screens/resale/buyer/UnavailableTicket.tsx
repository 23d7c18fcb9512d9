import { UnavailableTicket as Body } from '../../../components/resale/UnavailableTicket';
import { useRootTabNavigation } from '../../../Hooks';

export function UnavailableTicket() {
  const tabs = useRootTabNavigation();
  return <Body onBackToHomePress={() => tabs.navigate('SearchEngine', {})} />;
}
