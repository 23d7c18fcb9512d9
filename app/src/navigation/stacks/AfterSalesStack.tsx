import { createStackNavigator } from '@react-navigation/stack';
import { type CommonTypes, Store } from '@zenta/core';
import { useStore } from 'react-redux';
import { preventBackNavigation, useModalNavigation } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';
import { lazyScreen } from '#app/navigation/lazyScreen';
import type { AfterSalesRoutes, StepParams } from '#app/routes';
import { useStackOptions } from './header';
import { InternalError, TicketsTabs } from './sharedScreens';

const { Navigator, Group, Screen } = createStackNavigator<AfterSalesRoutes>();

const ForgottenBookingNumber = lazyScreen('ForgottenBookingNumber');
const Vouchers = lazyScreen('AfterSaleVouchers');
const Booking = lazyScreen('Booking');
const SearchResults = lazyScreen('AfterSaleSearchResults');
const PackageSelection = lazyScreen('AfterSalePackageSelection');
const OptionsSelection = lazyScreen('AfterSaleOptionsSelection');
const ContactForm = lazyScreen('AfterSaleContactForm');
const AddPassengers = lazyScreen('AddPassengers');
const SeatMap = lazyScreen('AfterSaleSeatMap');
const CartSummary = lazyScreen('AfterSaleCartSummary');
const Payment = lazyScreen('AfterSalePayment');
const BookingConfirmation = lazyScreen('AfterSaleBookingConfirmation');
const PreRefundDetails = lazyScreen('PreRefundDetails');
const RefundSuccess = lazyScreen('RefundSuccess');
const RefundFailure = lazyScreen('RefundFailure');
const AdditionalFeesRefundSuccess = lazyScreen('AdditionalFeesRefundSuccess');

type Step = { route: { params?: StepParams } };

const onePerDirection = ({ params }: Step['route']) => params?.direction;

// The store holds the details of one refund link. A second page would show them under its own token.
const onlyOne = () => 'refund';

export function AfterSalesStack() {
  const { t } = useIntl();
  const titles = useStepTitles();
  const askBeforeLeaving = useLeavingGuard();

  return (
    <Navigator initialRouteName="Booking" screenOptions={useStackOptions()}>
      <Screen
        name="InternalError"
        component={InternalError}
        initialParams={{ isAfterSale: true }}
        options={{ headerShown: false }}
      />
      <Screen
        name="ForgottenBookingNumber"
        component={ForgottenBookingNumber}
        options={{ title: t('afterSale.forgottenBookingNumber.title') }}
      />
      <Screen
        name="Vouchers"
        component={Vouchers}
        options={{ title: t('afterSale.booking.vouchers') }}
      />
      <Screen
        name="Booking"
        component={Booking}
        options={{ title: t('afterSale.booking.title') }}
      />
      <Screen
        name="Tickets"
        component={TicketsTabs}
        initialParams={{ isAfterSale: true }}
        options={{ title: t('tickets.title') }}
      />

      <Screen
        name="SearchResults"
        component={SearchResults}
        initialParams={{ direction: 'outbound' }}
        getId={onePerDirection}
        listeners={askBeforeLeaving}
        options={titles.results}
      />
      <Screen
        name="PackageSelection"
        component={PackageSelection}
        getId={onePerDirection}
        listeners={askBeforeLeaving}
        options={titles.packages}
      />
      <Screen
        name="OptionsSelection"
        component={OptionsSelection}
        getId={onePerDirection}
        listeners={askBeforeLeaving}
        options={titles.of('options')}
      />
      <Screen
        name="ContactForm"
        component={ContactForm}
        listeners={askBeforeLeaving}
        options={titles.of('updateContacts')}
      />
      <Screen
        name="AddPassengers"
        component={AddPassengers}
        listeners={askBeforeLeaving}
        options={{ title: t('afterSale.addPassengers.headerTitle') }}
      />
      <Screen
        name="SeatMap"
        component={SeatMap}
        getId={onePerDirection}
        listeners={askBeforeLeaving}
        options={({ route }) => ({ title: t(`seatMap.${route.params.direction}Title`) })}
      />
      <Screen
        name="CartSummary"
        component={CartSummary}
        listeners={askBeforeLeaving}
        options={titles.of('cartSummary')}
      />
      <Screen
        name="Payment"
        component={Payment}
        listeners={askBeforeLeaving}
        options={titles.of('payment')}
      />
      <Screen
        name="BookingConfirmation"
        component={BookingConfirmation}
        listeners={({ route }) =>
          route.params?.allowBack ? {} : { beforeRemove: preventBackNavigation() }
        }
        options={step =>
          // A booking that is opened again may wait for the payment of its purchase.
          step.route.params?.allowBack
            ? { title: t('confirmation.mobileTitle') }
            : titles.of('confirmation')(step)
        }
      />

      <Group screenOptions={{ headerLeft: () => null }}>
        <Screen
          name="PreRefundDetails"
          component={PreRefundDetails}
          getId={onlyOne}
          options={{ title: t('preRefundDetails.header') }}
        />
        <Screen name="RefundSuccess" component={RefundSuccess} />
        <Screen name="RefundFailure" component={RefundFailure} />
        <Screen name="AdditionalFeesRefundSuccess" component={AdditionalFeesRefundSuccess} />
      </Group>
    </Navigator>
  );
}

function useLeavingGuard() {
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();

  return {
    beforeRemove: preventBackNavigation(() => {
      if (!Store.Payment.selectors.isPaymentSentSelector(store.getState()))
        modals.navigate('CancelAfterSaleModal');
    }),
  };
}

/** The header of a step says whether the change is an exchange. */
function useStepTitles() {
  const { t } = useIntl();
  const travelOf = ({ direction = 'outbound' }: StepParams = {}) => `${direction}Travel` as const;

  return {
    results: ({ route: { params } }: Step) => ({
      title: `${t('afterSale.journeyResults.title')} ${t(`common.${travelOf(params)}`)}`,
    }),
    packages: ({ route: { params } }: Step) => ({
      title: params?.isExchangeTunnel
        ? `${t('afterSale.packageSelection.title')} ${t(`common.${travelOf(params)}`)}`
        : t(`afterSale.packageSelection.${travelOf(params)}`),
    }),
    of:
      (step: 'options' | 'updateContacts' | 'cartSummary' | 'payment' | 'confirmation') =>
      ({ route: { params } }: Step) => ({
        title: t(`afterSale.${step}.${params?.isExchangeTunnel ? 'title' : 'modificationTitle'}`),
      }),
  };
}
