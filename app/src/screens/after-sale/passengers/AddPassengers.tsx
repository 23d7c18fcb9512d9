import { Store } from '@zenta/core';
import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { Box, Text } from '#app/design-system/primitives';
import { SheetPage } from '#app/design-system/sheet/SheetPage';
import styled, { activeTheme } from '#app/design-system/styling';
import {
  AfterSaleCancelLink,
  BadgeText,
  Button,
  CartHandler,
  Link,
  ScrollView,
  SectionHeader,
} from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { useScreenView } from '#app/tracking/screenViews';
import { PassengerCounters } from './PassengerCounters';
import { useAddPassengers } from './useAddPassengers';

const { selectors } = Store.AfterSale;

export function AddPassengers() {
  const { t } = useIntl();
  const texts = t('afterSale.addPassengers');
  const scrollViewRef = useRef<NativeScrollView>(null);
  const { canModifyOutbound } = useSelector(selectors.bookingRulesSelector);
  const { form, party, notYetBooked, submit, submitting } = useAddPassengers();
  const selection = { passengers: notYetBooked };
  useScreenView({
    funnel_type: '',
    screen_class: '/after-sales/modify-ticket',
    screen_name: 'after sales - modify ticket',
  });

  return (
    <SheetPage
      sheet={
        <CartHandler
          isAfterSale
          scrollViewRef={scrollViewRef}
          outbound={useSelector(selectors.cartInfosSelector('outbound', selection))}
          inbound={useSelector(selectors.cartInfosSelector('inbound', selection))}
        />
      }
    >
      <AfterSaleCountdown
        marginTop="xs"
        expiryTimestamp={useSelector(selectors.bookingExpiryTimestampSelector)}
      />
      <ScrollView ref={scrollViewRef}>
        <Box padding="xs" paddingBottom="m">
          <SectionHeader title={texts.title} subtitle={texts.validForTheEntireReservation} />
          <Column>
            <AdultsNotice />
            <PassengerCounters form={form} party={party} />
            <Button
              big
              block
              label={t('journeySearch.travelers.validateBasket')}
              disabled={!!submitting}
              loading={submitting === 'alone'}
              onPress={() => submit('alone')}
            />
            {canModifyOutbound ? (
              <Button
                big
                block
                outlined
                label={texts.cta.addOutboundOptions}
                disabled={!!submitting}
                loading={submitting === 'withOptions'}
                onPress={() => submit('withOptions')}
              />
            ) : null}
          </Column>
          <AfterSaleCancelLink />
        </Box>
      </ScrollView>
    </SheetPage>
  );
}

function AdultsNotice() {
  const { badgeTitle, badgeLink } = useIntl().t('afterSale.addPassengers');
  const modals = useModalNavigation();

  return (
    <BadgeText>
      <Words>
        <Text size="s">{badgeTitle}</Text>
        <Link size="s" onPress={() => modals.navigate('AddPassengersModal')}>
          {badgeLink}
        </Link>
      </Words>
    </BadgeText>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;

const Words = styled.View`
  flex-flow: row wrap;
  align-items: center;
  padding-top: ${activeTheme.spaces.xxs}px;
  padding-bottom: ${activeTheme.spaces.xxxs}px;
`;
