import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import {
  AccessibleView,
  Box,
  Dividers,
  Icon,
  Row,
  Text,
  Touchable,
} from '#app/design-system/primitives';
import styled, { activeTheme, css, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

const KINDS = [
  { kind: 'FR_SOLO', icon: 'seatMapSeat48', label: 'solo' },
  { kind: 'FR_PLUG', icon: 'seatMapPluggedSeat48', label: 'plug' },
  { kind: 'FR_STANDARD', icon: 'seatMapSeat48', label: 'standard' },
] as const;

export type SeatKind = (typeof KINDS)[number]['kind'];

type TilesProps = {
  seatInfos?: Partial<Record<SeatKind, { color?: string; price?: number | null }>>;
  seatsFilter?: string | null;
  applySeatsFilter(kind: SeatKind, mode: 'mobile'): void;
  isOneFloorCarriage?: boolean;
  displayPrices?: boolean;
};

type Props = TilesProps & { noFilteredSeatsAvailable?: boolean };

export function SeatMapLegend({ noFilteredSeatsAvailable, ...tiles }: Props) {
  const { t } = useIntl();
  const { colors, variant } = useTheme();
  const { primary, secondary } = colors;
  const ink =
    variant === 'contrast'
      ? { warning: secondary.dark, footnote: primary.main }
      : { warning: secondary.main, footnote: primary.dark };

  return (
    <Box paddingHorizontal="xs" marginVertical="xxs">
      <AccessibleOnlyView accessible role="heading" accessibilityLabel={t('seatMap.legendTitle')} />
      {tiles.isOneFloorCarriage ? null : (
        <Box marginHorizontal="xs">
          <Text centered size="s">
            {t('seatMap.seatsFilterTitle')}
          </Text>
        </Box>
      )}
      <Tiles {...tiles} />
      {noFilteredSeatsAvailable ? (
        <BadgeText
          badgeType="error"
          scrollOnMount={false}
          marginBottom="xxs"
          paddingTop="xxxs"
          style={{ borderColor: secondary.main }}
        >
          <Text color={ink.warning}>{t('seatMap.noFilteredSeatsAvailable')}</Text>
        </BadgeText>
      ) : null}
      <Footnotes centeredAlign wrapped paddingHorizontal="xxs" marginBottom="xs">
        <Row centeredAlign>
          <Icon name="disabledSeat48" size={24} onLeft />
          <Text>{t('common.seatsShort.unavailable')}</Text>
        </Row>
        <Footnote color={ink.footnote}>
          {t(tiles.isOneFloorCarriage ? 'seatMap.classicTrainLegend' : 'seatMap.legend')}
        </Footnote>
      </Footnotes>
      <Dividers.Horizontal />
    </Box>
  );
}

function Tiles(props: TilesProps) {
  const { seatInfos, seatsFilter, applySeatsFilter, displayPrices = true } = props;
  const { t, l } = useIntl();
  const font = useCappedSize('s');

  return (
    <TileRow marginVertical="xxs">
      {KINDS.map(({ kind, icon, label }) => {
        const info = seatInfos?.[kind];
        if (!info) return null;

        const name = t(`common.seatsShort.${label}`);
        const face = (
          <>
            <Icon name={icon} width={48} height={40} color={info.color} fill="#000" />
            <Text centered weight={500} style={font}>
              {displayPrices && info.price ? `${name} ${l('currency', info.price)}` : name}
            </Text>
          </>
        );

        return props.isOneFloorCarriage && kind === 'FR_STANDARD' ? (
          <PlainTile key={kind} accessible>
            {face}
          </PlainTile>
        ) : (
          <FilterTile
            key={kind}
            role="button"
            aria-selected={kind === seatsFilter}
            onPress={() => applySeatsFilter(kind, 'mobile')}
          >
            {face}
          </FilterTile>
        );
      })}
    </TileRow>
  );
}

const TileRow = styled(Row)`
  column-gap: 14px;
`;

const tile = css`
  flex: 1;
  align-items: center;
  justify-content: center;
  row-gap: ${activeTheme.spaces.xxxs}px;
  padding: ${activeTheme.spaces.xxs}px;
`;

const PlainTile = styled(AccessibleView)`
  ${tile}
`;

const FilterTile = styled(Touchable)`
  ${tile}
  border: 2px solid
    ${({ theme: { colors }, 'aria-selected': isFilter }) =>
      isFilter ? colors.primary.main : colors.grey.lighter};
  border-radius: 8px;
  background-color: ${activeTheme.colors.common.white};
`;

const Footnotes = styled(Row)`
  column-gap: ${activeTheme.spaces.xs}px;
`;

const Footnote = styled(Text)`
  flex: 1 1 150px;
`;
