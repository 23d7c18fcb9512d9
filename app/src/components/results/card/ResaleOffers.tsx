import { type APITypes, Utils } from '@zenta/core';
import type { ComponentProps } from 'react';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Button } from '#app/design-system/buttons/Button';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { useTravelTimes } from '#app/design-system/hooks/useTravelTimes';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { UnavailableJourneyActions } from './journeyActions';

type Props = UnavailableJourneyActions & { service: APITypes.Service };

export function WaitingListOffer({ service, ...actions }: Props) {
  const { t } = useIntl();
  const { secondary, tertiaryGreen } = useTheme().colors;
  const { waitingSlot, scoreMessage } = service.vedereviro;
  const isOnList = typeof waitingSlot === 'number';
  const explain = () => actions.onPressVedereviroInfo?.(false);

  return (
    <>
      {isOnList ? (
        <Text size="s">{t('journeyResults.waitingList.slotInfo')}</Text>
      ) : (
        <Explained
          text={t('journeyResults.waitingList.info')}
          testID="icon-wrapper"
          onPress={explain}
        />
      )}
      {scoreMessage ? (
        <Text size="s" color={secondary.main}>
          {scoreMessage}
        </Text>
      ) : null}
      {isOnList ? (
        <Line centeredAlign>
          <IconButton
            icon="check16"
            color={tertiaryGreen.main}
            testID="check-icon-wrapper"
            accessibilityLabel={t('common.accessibility.tooltip')}
            onPress={explain}
          />
          <Sentence size="s" weight="medium">
            {t('journeyResults.waitingList.position', {
              count: waitingSlot,
              ordinal: t(`common.ordinal.${Utils.ordinal(waitingSlot)}`),
            })}
          </Sentence>
        </Line>
      ) : (
        <CardButton
          service={service}
          testID="vedereviro-inscription"
          label={t('journeyResults.waitingList.join')}
          onPress={() => actions.onPressVedereviroInscription?.(service)}
        />
      )}
    </>
  );
}

export function DirectResaleOffer({ service, ...actions }: Props) {
  const { t } = useIntl();

  return (
    <>
      <Explained
        text={t('journeyResults.resaleDirect.info')}
        testID="icon-wrapper-resale-direct"
        onPress={() => actions.onPressVedereviroInfo?.(true)}
      />
      <CardButton
        service={service}
        testID="vedereviro-direct"
        label={t('journeyResults.resaleDirect.btn')}
        loading={actions.vedereviroIsLoading}
        onPress={() => actions.onResaleDirect?.(service)}
      />
    </>
  );
}

function Explained({ text, ...button }: { text: string; testID: string; onPress(): void }) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;

  return (
    <Line centeredAlign>
      <Sentence size="s">{text}</Sentence>
      <IconButton
        icon="info16"
        color={primary.main}
        accessibilityLabel={t('common.accessibility.tooltip')}
        {...button}
      />
    </Line>
  );
}

const Line = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;

export const Sentence = styled(Text)`
  flex-shrink: 1;
`;

type CardButtonProps = Omit<ComponentProps<typeof Button>, 'accessibilityLabel'> &
  Pick<Props, 'service'>;

/** Many trains have the same button, so each one is spoken with its departure. */
export function CardButton({ service, ...props }: CardButtonProps) {
  const { departureAccessibilityLabel: departure } = useTravelTimes(service);
  return (
    <TallButton outlined block accessibilityLabel={withPause(props.label, departure)} {...props} />
  );
}

const TallButton = styled(Button)`
  min-height: 40px;
  margin-top: ${activeTheme.spaces.xxs}px;
`;
