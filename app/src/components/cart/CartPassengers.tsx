import type { CartDetailsTypes } from '@zenta/core';
import { Box, Row } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { DetailsInfo } from '#app/design-system/travel/DetailsInfo';
import { useIntl } from '#app/intl';
import { DashedRule, SectionTitle, withBirthDate } from './cartParts';
import { CountedIcon } from './CountedIcon';

type Props = Partial<
  Pick<CartDetailsTypes.CartInfos, 'passengersSummary' | 'nbAdults' | 'nbBabies'>
>;

const FARES = [
  'adults',
  'freeAccompanist',
  'militaries',
  'policemen',
  'children',
  'animals',
] as const;

export function CartPassengers({ passengersSummary: groups, nbAdults, nbBabies }: Props) {
  const { t } = useIntl();
  if (!groups) return null;

  const chips = [
    { kind: 'adults', icon: 'adult48', count: nbAdults },
    { kind: 'children', icon: 'child48', count: groups.children?.count },
    { kind: 'nbBabies', icon: 'baby16', count: nbBabies },
    { kind: 'pets', icon: 'pet16', count: groups.animals?.count },
  ] as const;

  return (
    <Box>
      <SectionTitle>{t('cartSummary.journeyRecapTravelersTitle')}</SectionTitle>
      <Chips wrapped paddingTop="xxs">
        {chips.map(({ kind, icon, count }) =>
          count ? (
            <CountedIcon
              key={kind}
              iconName={icon}
              count={count}
              label={t(`common.travelersSummary.${kind}`, { count })}
              countShouldNotBeAccessible
            />
          ) : null,
        )}
      </Chips>
      {FARES.map(fare => {
        const group = groups[fare];
        if (!group?.count) return null;

        const { count, price, info } = group;
        const name = t(`common.travelers.${fare === 'animals' ? 'pets' : fare}`, { count });
        return (
          <Box key={fare} paddingTop="xs">
            <DetailsInfo
              label={`${count} ${name}`.toUpperCase()}
              labelSize="s"
              count={count}
              emphasis="primary"
              priceColor="primary"
              price={price ? { amount: price } : t('misc.free')}
              subLabels={info.map(member => withBirthDate(member.name, member.birthDate))}
            />
          </Box>
        );
      })}
      <DashedRule marginVertical="xs" />
    </Box>
  );
}

const Chips = styled(Row)`
  column-gap: ${activeTheme.spaces.xs}px;
  row-gap: ${activeTheme.spaces.xxs}px;
`;
