import type { CartDetailsTypes, DisplayValuesTypes } from '@zenta/core';
import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { AfterSaleCancelLink } from '#app/components/after-sale/AfterSaleCancelLink';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { CartHandler } from '#app/components/cart/CartHandler';
import { Button } from '#app/design-system/buttons/Button';
import { Form, useFormState } from '#app/design-system/form/Form';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import { SheetPage } from '#app/design-system/sheet/SheetPage';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import { systemBars } from '#app/phone/window/systemBars';
import { editableCustomerInputs } from './contactValues';
import { CustomerBlock } from './CustomerBlock';
import { LoginInvite, type LoginInviteCallbacks } from './LoginInvite';
import { Travellers, type TravellersProps } from './passengers/Travellers';
import { type ContactFormOptions, useContactForm } from './useContactForm';

type Props = ContactFormOptions &
  TravellersProps & {
    cartRecap: Pick<CartDetailsTypes.CartRecap, 'outbound' | 'inbound'> & {
      totalPrices: { total?: number; leftToPay?: number };
    };
    shouldHideTotal?: boolean;
    emailTouched?: boolean;
    setEmailTouched?(isTouched: boolean): void;
    loginInviteCallbacks?: LoginInviteCallbacks;
    emergencyRequirements?: DisplayValuesTypes.DisplayRules;
    changeInfoText?: string;
    isLoading?: boolean;
    expiryTimestamp?: string | null;
  };

export function ContactForm(props: Props) {
  const { cartRecap, loginInviteCallbacks, changeInfoText } = props;
  const { isAfterSale = false, userIsAuthenticated = false, canUpdateContactForm = true } = props;
  const { t } = useIntl();
  const scrollViewRef = useRef<NativeScrollView>(null);
  const { form, emailCheck } = useContactForm(props);
  const startingCustomer = useFormState(form, state => state.initialValues.customer);
  const asksEmergencyContact = Object.values(props.emergencyRequirements ?? {}).some(
    rule => rule === 'mandatory' || rule === 'optional',
  );
  useWhiteNavigationBarColor();

  return (
    <SheetPage
      sheet={
        <CartHandler
          noLeftToPay
          scrollViewRef={scrollViewRef}
          outbound={cartRecap.outbound}
          inbound={cartRecap.inbound}
          totalOverride={cartRecap.totalPrices.leftToPay}
          isAfterSale={isAfterSale}
          shouldHideTotal={props.shouldHideTotal}
        />
      }
    >
      <AfterSaleCountdown marginTop="xs" expiryTimestamp={props.expiryTimestamp} />
      <ScrollView ref={scrollViewRef} keyboardShouldPersistTaps="handled">
        <Form form={form}>
          <Box padding="xs" paddingBottom="m">
            {loginInviteCallbacks && !isAfterSale && !userIsAuthenticated ? (
              <LoginInvite loginInviteCallbacks={loginInviteCallbacks} />
            ) : null}
            <SectionHeader title={t('contactForm.clientInfo')} containerStyle={CLOSER} />
            <Column>
              <CustomerBlock
                editableInputs={editableCustomerInputs(startingCustomer, {
                  canUpdateContactForm,
                  isAfterSale,
                })}
                userIsAuthenticated={userIsAuthenticated}
                emailTouched={props.emailTouched}
                setEmailTouched={props.setEmailTouched}
                emailCheck={emailCheck}
              />
              <BadgeText badgeType="neutral" size="s" label={changeInfoText} />
              {asksEmergencyContact ? (
                <BadgeText badgeType="warning" size="s" label={t('events.covid.contact')} />
              ) : null}
              <Travellers {...props} />
              <Button
                {...KEEPING_FOCUS}
                submit
                big
                block
                label={t('common.cta.validate')}
                loading={!!props.isLoading || emailCheck.isChecking}
                onPress={systemBars.dismissKeyboard}
              />
            </Column>
            {isAfterSale ? <AfterSaleCancelLink /> : null}
          </Box>
        </Form>
      </ScrollView>
    </SheetPage>
  );
}

// A browser moves the focus before the press counts. The e-mail check, which then starts, would make
// the button busy in between.
const KEEPING_FOCUS: object | undefined = isBrowser
  ? { onMouseDown: (event: MouseEvent) => event.preventDefault() }
  : undefined;

const CLOSER = { marginBottom: 12 };

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;
