import { createStackNavigator } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { preventBackNavigation } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';
import { lazyScreen } from '#app/navigation/lazyScreen';
import type { SalesRoutes, SalesScreenProps } from '#app/routes';
import { ContactDraftProvider } from '#app/screens/sale/contact/contactDraft';
import { useStackOptions } from './header';
import { CheckVarnConnect, InternalError, Login, TicketsTabs } from './sharedScreens';

const { Navigator, Screen } = createStackNavigator<SalesRoutes>();

const SearchResults = lazyScreen('SearchResults');
const Zentaland = lazyScreen('Zentaland');
const PackageSelection = lazyScreen('PackageSelection');
const OptionsSelection = lazyScreen('OptionsSelection');
const ContactForm = lazyScreen('ContactForm');
const SeatMap = lazyScreen('SeatMap');
const CartSummary = lazyScreen('CartSummary');
const Payment = lazyScreen('Payment');
const BookingConfirmation = lazyScreen('BookingConfirmation');
const VedereviroProposal = lazyScreen('VedereviroProposal');
const VedereviroRefusalConfirmation = lazyScreen('VedereviroRefusalConfirmation');
const UnavailableTicket = lazyScreen('UnavailableTicket');
const TrafficInfoResults = lazyScreen('TrafficInfoResults');
const Notifications = lazyScreen('Notifications');

type Directed = Pick<SalesRoutes['SearchResults'], 'direction'>;

const onePerDirection = ({ params }: { params: Directed }) => params.direction;

/** A traveller who abandons the login continues with the step that it interrupted. */
const goOnInsteadOfBack = ({ navigation, route: { params } }: SalesScreenProps<'Login'>) => ({
  beforeRemove: preventBackNavigation(() => {
    const { funnelType, fromInviteToConnect } = params ?? {};
    if (fromInviteToConnect) navigation.navigate('ContactForm', { funnelType }, { pop: true });
    else
      navigation.navigate(
        'BookingConfirmation',
        { isPaymentPending: false, isPurchase: false, funnelType },
        { pop: true },
      );
  }),
});

const withContactDraft = ({ children }: PropsWithChildren) => (
  <ContactDraftProvider>{children}</ContactDraftProvider>
);

export function SalesStack() {
  const { t } = useIntl();
  const titledByDirection = ({ route }: { route: { params: Directed } }) => ({
    title: t(`common.${route.params.direction}Travel`),
  });

  return (
    <Navigator
      layout={withContactDraft}
      initialRouteName="SearchResults"
      screenOptions={useStackOptions()}
    >
      <Screen name="InternalError" component={InternalError} options={{ headerShown: false }} />
      <Screen
        name="SearchResults"
        component={SearchResults}
        initialParams={{ direction: 'outbound' }}
        getId={onePerDirection}
        options={titledByDirection}
      />
      <Screen name="Zentaland" component={Zentaland} options={{ title: t('zentaland.title') }} />
      <Screen
        name="PackageSelection"
        component={PackageSelection}
        getId={onePerDirection}
        options={titledByDirection}
      />
      <Screen
        name="OptionsSelection"
        component={OptionsSelection}
        getId={onePerDirection}
        options={{ title: t('optionsSelection.title') }}
      />
      <Screen name="CheckMailVarnConnect" component={CheckVarnConnect} />
      <Screen name="Login" component={Login} listeners={goOnInsteadOfBack} />
      <Screen
        name="ContactForm"
        component={ContactForm}
        options={{ title: t('contactForm.title') }}
      />
      <Screen
        name="SeatMap"
        component={SeatMap}
        getId={({ params }) => `${params.direction}-${params.segmentIndex}`}
        options={({ route }) => ({ title: t(`seatMap.${route.params.direction}Title`) })}
      />
      <Screen
        name="CartSummary"
        component={CartSummary}
        options={{ title: t('cartSummary.title') }}
      />
      <Screen name="Payment" component={Payment} options={{ title: t('payment.mobileTitle') }} />
      <Screen
        name="BookingConfirmation"
        component={BookingConfirmation}
        listeners={{ beforeRemove: preventBackNavigation() }}
        options={{ title: t('confirmation.mobileTitle') }}
      />
      <Screen name="Tickets" component={TicketsTabs} options={{ title: t('tickets.title') }} />
      <Screen
        name="VedereviroProposal"
        component={VedereviroProposal}
        options={{ title: t('vedereviroProposal.title') }}
      />
      <Screen
        name="VedereviroRefusalConfirmation"
        component={VedereviroRefusalConfirmation}
        options={{ title: t('vedereviroProposal.title') }}
      />
      <Screen
        name="UnavailableTicket"
        component={UnavailableTicket}
        options={{ title: t('afterSale.unavailableTicket.title') }}
      />
      <Screen
        name="TrafficInfoResults"
        component={TrafficInfoResults}
        options={{ title: t('trafficInfo.title') }}
      />
      <Screen
        name="Notifications"
        component={Notifications}
        options={{ title: t('notificationsTab.notifications.title') }}
      />
    </Navigator>
  );
}
