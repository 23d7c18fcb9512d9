import { type JourneySearchTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { Link } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { DiscountCardRecord } from '#app/routes';

type Props = {
  travelerType: JourneySearchTypes.TravelerProfile;
  index: number;
  wheelchairUser?: JourneySearchTypes.TravelerType;
  passengerDiscountCard?: DiscountCardRecord;
  handleAdd(): void;
  handleDelete(): void;
};

export function DiscountCardRow({ passengerDiscountCard: card, index, ...props }: Props) {
  const { t } = useIntl();
  const role = props.wheelchairUser === 'A' && index === 0 ? 'WH' : 'ACC';
  const label = [
    t(`common.travelersOrdered.${props.travelerType}`, { order: index + 1 }),
    ...(props.wheelchairUser ? [t(`common.disabilityTypes.${role}`)] : []),
  ].join(' - ');
  const { addCard, discountCard } = t('journeySearch.travelers');

  return (
    <Line>
      <Texts>
        <Text size="s" weight={500}>
          {label}
        </Text>
        {card ? <CardInfo {...card} /> : null}
      </Texts>
      {card ? (
        <Link
          size="s"
          leftIconName="trash16"
          accessibilityLabel={`${t('common.accessibility.removeDiscountCard')} ${label}`}
          style={TARGET}
          onPress={props.handleDelete}
        >
          {t('common.accessibility.remove')}
        </Link>
      ) : (
        <Link
          size="s"
          leftIconName="card16"
          accessibilityLabel={`${addCard} ${discountCard.title} ${label}`}
          scrollOnMount={index === 0}
          style={TARGET}
          onPress={props.handleAdd}
        >
          {addCard}
        </Link>
      )}
    </Line>
  );
}

function CardInfo({ code, serialNumber }: DiscountCardRecord) {
  const { grey } = useTheme().colors;
  const cardType = useSelector(Store.DiscountCardTypes.selectors.discountCardSelector(code));

  return (
    <Text size="s" color={grey.darker}>
      {cardType ? `${cardType.name} / ${serialNumber}` : serialNumber}
    </Text>
  );
}

const TARGET = { minHeight: 44 };

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
  padding-horizontal: 12px;
  border-radius: 8px;
  background-color: ${activeTheme.colors.grey.background};
`;

const Texts = styled.View`
  flex: 1;
  padding-vertical: ${activeTheme.spaces.xxs}px;
`;
