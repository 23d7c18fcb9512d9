import { UnavailableTicket as Body } from '#app/ScreenContents';
import { useInsteadOfBack, useRootTabNavigation } from '#app/Hooks';
import { useOfferExit } from './useOfferExit';

export function UnavailableTicket() {
  const tabs = useRootTabNavigation();
  const goHome = () => tabs.navigate('SearchEngine', {});
  // The proposal below has nothing left to offer.
  useInsteadOfBack(useOfferExit());

  return <Body onBackToHomePress={goHome} />;
}
