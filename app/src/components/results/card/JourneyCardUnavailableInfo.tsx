import type { APITypes } from '@zenta/core';
import { useState } from 'react';
import { Box, Dividers, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { UnavailableJourneyActions } from './journeyActions';
import { JourneyDuration, type ShownJourney } from './JourneyDuration';
import { CardButton, DirectResaleOffer, Sentence, WaitingListOffer } from './ResaleOffers';

export const DIMMED = { opacity: 0.4 };

type Props = ShownJourney & UnavailableJourneyActions;

/** Why the journey cannot be booked, and what the traveller can still do. */
export function JourneyCardUnavailableInfo({ service, model, duration, ...actions }: Props) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const { status, resale } = model;

  return (
    <>
      {model.isZentaSlow ? (
        <Box aria-disabled marginTop="xxs" style={DIMMED}>
          <JourneyDuration service={service} model={model} duration={duration} />
        </Box>
      ) : null}
      {status || resale ? <Dividers.Horizontal marginVertical="xxs" /> : null}
      <Lines>
        {status ? (
          <Text
            size="s"
            weight={resale ? 'bold' : 'normal'}
            color={resale ? undefined : grey.darker}
          >
            {'text' in status ? status.text : t(status.key)}
          </Text>
        ) : null}
        {resale === 'waitingList' ? <WaitingListOffer service={service} {...actions} /> : null}
        {resale === 'direct' ? <DirectResaleOffer service={service} {...actions} /> : null}
        <SalesOpeningAlert service={service} onRegister={actions.onSalesOpeningRegistration} />
      </Lines>
    </>
  );
}

type AlertProps = {
  service: APITypes.Service;
  onRegister: UnavailableJourneyActions['onSalesOpeningRegistration'];
};

function SalesOpeningAlert({ service, onRegister }: AlertProps) {
  const { t } = useIntl();
  const green = useTheme().colors.tertiaryGreen.main;
  const [hasJustRegistered, setIsRegistered] = useState(false);
  const { canRegister, isRegistered } = service.registrationSalesOpening ?? {};

  if (isRegistered || hasJustRegistered)
    return (
      <Row centeredAlign>
        <Icon name="check16" size={12} color={green} onLeft={4} />
        <Sentence size="s" weight="medium" color={green}>
          {t('journeyResults.salesOpening.alreadyRegistered')}
        </Sentence>
      </Row>
    );

  return canRegister && onRegister ? (
    <CardButton
      service={service}
      testID="registration-sales-opening"
      label={t('journeyResults.salesOpening.button')}
      onPress={() => onRegister(service, setIsRegistered)}
    />
  ) : null;
}

const Lines = styled.View`
  gap: ${activeTheme.spaces.xxxs}px;
`;
