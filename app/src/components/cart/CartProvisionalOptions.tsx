import type { CartDetailsTypes } from '@zenta/core';
import { Box, type IconName, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { getMomentTzDate, useIntl } from '#app/intl';
import { DashedRule, SectionTitle, withBirthDate } from './cartParts';
import { CartSeats } from './CartSeats';
import { ProvisionalItemRow } from './ProvisionalItemRow';

type Additions = CartDetailsTypes.ProvisionalPassengersAndOptions;
type Props = { provisionalPassengersAndOptions: Additions; hasZentaPlusSegment?: boolean };

const ICONS = new Map<string, IconName>([
  ['BAGC', 'bag48'],
  ['luggage', 'luggage'],
  ['BAG+', 'bagXl48'],
  ['flex', 'flexibility48'],
  ['bike', 'bikeBag48'],
  ['bike_hook', 'bikeHook48'],
  ['pram', 'stroller48'],
]);

/** What a change of the booking adds, as long as it is not paid. */
export function CartProvisionalOptions(props: Props) {
  const { children, animals, upgradeProvisionalTotalPrice, options, passengersSeats } =
    props.provisionalPassengersAndOptions;
  const { t } = useIntl();

  return (
    <Box>
      <DashedRule marginTop="xxs" marginBottom="xs" />
      <SectionTitle marginBottom="xxs">{t('cartSummary.provisionalOptions')}</SectionTitle>
      {children ? <AddedChildren {...children} /> : null}
      {animals ? (
        <ProvisionalItemRow
          iconName="littleDragon"
          title={t('afterSale.addPassengers.travelers.pets.title')}
          quantity={animals.quantity}
          price={animals.unitPrice}
        />
      ) : null}
      {upgradeProvisionalTotalPrice === undefined ? null : (
        <Upgrade price={upgradeProvisionalTotalPrice} />
      )}
      {options.map(({ optionName, name, quantity, price }, index) => (
        <ProvisionalItemRow
          key={index}
          iconName={ICONS.get(optionName) ?? 'question24'}
          title={name}
          quantity={quantity}
          price={price}
        />
      ))}
      {passengersSeats ? (
        <ProvisionalItemRow
          iconName="personnagesClientsSeat"
          title={t('cartSummary.cartSeatmap.title')}
        >
          <CartSeats
            noTitle
            noSeparator
            segmentsPassengersSeat={passengersSeats}
            hasZentaPlusSegment={props.hasZentaPlusSegment}
          />
        </ProvisionalItemRow>
      ) : null}
    </Box>
  );
}

function AddedChildren({ quantity, unitPrice, passengers }: NonNullable<Additions['children']>) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const written = (day?: string | null) =>
    day && getMomentTzDate(day).format(t('date.formats.short'));

  return (
    <ProvisionalItemRow
      iconName="toddler"
      title={t('common.travelers.children', { count: 1 })}
      quantity={quantity}
      price={unitPrice}
    >
      <Box paddingTop="xxxs">
        {passengers.map(({ name, birthDate }, index) => (
          <Text key={index} size="xs" color={grey.darker}>
            {withBirthDate(name, written(birthDate))}
          </Text>
        ))}
      </Box>
    </ProvisionalItemRow>
  );
}

function Upgrade({ price }: { price: number }) {
  const { t } = useIntl();
  const { secondary } = useTheme().colors;

  return (
    <ProvisionalItemRow
      iconName="personnagesClientsPhone"
      price={price}
      priceColor="secondary"
      title={
        <>
          {t('cartSummary.zentaPlusUpgrade')}
          <Text uppercase weight={500} color={secondary.main}>
            {t('common.plusPackage')}
          </Text>
        </>
      }
    />
  );
}
