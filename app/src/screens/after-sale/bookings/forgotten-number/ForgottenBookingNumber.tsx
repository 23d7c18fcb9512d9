import { Constants, Store, Validators } from '@zenta/core';
import { useState } from 'react';
import { hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Box, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { BadgeText, Form, ScrollView, SectionHeader, useForm } from '#app/DesignSystem';
import { useModalNavigation, useWhiteNavigationBarColor } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { ForgottenBookingNumberForm, type LostBooking } from './ForgottenBookingNumberForm';

export function ForgottenBookingNumber() {
  const texts = useIntl().t('afterSale.forgottenBookingNumber');
  const { common, primary } = useTheme().colors;
  const { form, isNotFound } = useResendForm();
  useWhiteNavigationBarColor();

  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={{ backgroundColor: common.white }}>
      <Box padding="s">
        <SectionHeader title={texts.sectionTitle} />
        {isNotFound ? (
          <Touchable role="link" onPress={() => openOutsideIfAble(Constants.URLS.FAQ_LINK)}>
            <BadgeText
              badgeType="error"
              size="s"
              label={`${texts.noUserFound.trimEnd()} ${texts.textLink}`}
            />
          </Touchable>
        ) : (
          <Hint padding="xs">
            <Text size="s" color={primary.main}>
              {texts.infos}
            </Text>
          </Hint>
        )}
        <Form form={form}>
          <ForgottenBookingNumberForm paths={form.paths} />
        </Form>
      </Box>
    </ScrollView>
  );
}

function useResendForm() {
  const request = useRequest();
  const modals = useModalNavigation();
  const [isNotFound, setIsNotFound] = useState(false);

  const form = useForm<LostBooking>({
    initialValues: {
      origin: undefined,
      destination: undefined,
      departureDate: undefined,
      email: '',
    },
    validate: Validators.afterSale.resendTicket,
    async onSubmit({ origin, destination, departureDate, email }) {
      if (!origin || !destination || !departureDate) return;
      const stations = { origin: origin.UICStationCode, destination: destination.UICStationCode };

      setIsNotFound(false);
      const result = await request(done =>
        Store.AfterSale.actions.resendTicket({ ...stations, email, departureDate }, done),
      );
      if (hasFailed(result)) return setIsNotFound(true);
      modals.navigate('TicketResent', { email });
    },
  });

  return { form, isNotFound };
}

const Hint = styled(Box)`
  border-radius: 8px;
  background-color: ${activeTheme.colors.primary.light};
`;
