import { Image, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { AztecCode } from './AztecCode';

type Props = {
  name: string;
  billetText?: string;
  carriage?: number;
  number?: string;
  description?: string;
  info?: string;
  hasValidPass?: boolean;
  isBench?: boolean;
  ticketHasZentaPlusPackage?: boolean;
  bookingHasZentaSlow?: boolean;
  bookingBabyCount?: number;
};

export function PassengerTicket(props: Props) {
  const { name, billetText, info, hasValidPass, bookingBabyCount: count = 0 } = props;
  const { carriage = '', number = '', description = '', ticketHasZentaPlusPackage: isPlus } = props;
  const { t } = useIntl();
  const { colors, spaces } = useTheme();

  const placement =
    description && !props.bookingHasZentaSlow ? 'placementWithDescription' : 'placement';
  const seat = t(`tickets.${props.isBench ? 'bench' : placement}`, {
    carriage,
    number,
    description,
  });

  return (
    <Column>
      <Text centered size="l" weight={500}>
        {name}
      </Text>
      {count > 0 ? (
        <Text centered size="l">
          {t('tickets.nbBabies', { count })}
        </Text>
      ) : null}
      <Text centered>{seat}</Text>
      {info ? <Text centered>{info}</Text> : null}
      {isPlus || hasValidPass ? (
        <Marks
          centeredAlign
          style={{ justifyContent: isPlus && hasValidPass ? 'space-between' : 'center' }}
        >
          {isPlus ? (
            <Image
              name="logoZenTaPlus"
              width={84}
              height={43}
              accessibilityLabel={t('common.plusPackage')}
            />
          ) : null}
          {hasValidPass ? (
            <ReadyToGo weight="bold" color={colors.tertiaryGreen.main}>
              {t('afterSale.booking.readyToGo')}
            </ReadyToGo>
          ) : null}
        </Marks>
      ) : null}
      {billetText ? (
        <Code style={{ marginTop: isPlus ? spaces.xxs : spaces.xs }}>
          <AztecCode billetText={billetText} />
        </Code>
      ) : null}
    </Column>
  );
}

const Column = styled.View`
  align-items: center;
`;

const Marks = styled(Row)`
  width: 100%;
  max-width: 280px;
  margin-top: ${activeTheme.spaces.xxxs}px;
`;

const ReadyToGo = styled(Text)`
  flex-shrink: 1;
`;

const Code = styled(Column)`
  align-self: stretch;
`;
