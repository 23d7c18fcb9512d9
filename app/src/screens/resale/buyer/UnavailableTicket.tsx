import { UnavailableTicket as Body } from '../../../components/resale/UnavailableTicket';
import { useInsteadOfBack } from '../../../design-system/navigation';
import { useRootTabNavigation } from '../../../Hooks';

export function UnavailableTicket() {
  const tabs = useRootTabNavigation();
  const goHome = () => tabs.navigate('SearchEngine', {});
  // The proposal below has nothing left to offer.
  useInsteadOfBack(goHome);

  return <Body onBackToHomePress={goHome} />;
}
