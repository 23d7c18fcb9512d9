import type { SaleTypes } from '@zenta/core';
import { use, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Slider } from '#app/design-system/inputs/Slider';
import { isIOS } from '#app/design-system/platformHelpers';
import { Box, Dividers, Icon, Row, Text } from '#app/design-system/primitives';
import {
  DraggableBottomSheet,
  getHandlerHeight,
} from '#app/design-system/sheet/DraggableBottomSheet';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { InputCheckbox } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { useBudget } from './useBudget';

export const HEADING_HEIGHT = 48;

type Props = {
  filters: SaleTypes.ZentalandFilter;
  absoluteMaxPrice: number;
  onFiltersChange(change: Partial<SaleTypes.ZentalandFilter>): void;
  onOpen(isOpened: boolean): void;
};

const FLAGS = [
  ['canHighSpeed', 'highSpeed'],
  ['canClassicSpeed', 'classicSpeed'],
  ['withMonoSegmentOnly', 'monoSegment'],
] as const;

export function ZentalandFilters({ filters, absoluteMaxPrice, onFiltersChange, onOpen }: Props) {
  const { t, l } = useIntl();
  const { colors, spaces } = useTheme();
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const [isOpened, setOpened] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);
  const [budget, setBudget] = useBudget(filters.maxPrice, absoluteMaxPrice, maxPrice =>
    onFiltersChange({ maxPrice }),
  );

  const budgetText = `${t('zentaland.filters.max')} ${l('currency', budget)}`;
  // Closed, the heading stays above an iPhone's home indicator.
  const handlerHeight = HEADING_HEIGHT + (isIOS ? bottomInset : 0);
  const underHeading = isOpened ? 0 : getHandlerHeight(false, handlerHeight) - HEADING_HEIGHT;

  return (
    <Sheet
      handlerHeight={handlerHeight}
      maxHeight={contentHeight + HEADING_HEIGHT}
      onOpenedChange={opened => {
        setOpened(opened);
        onOpen(opened);
      }}
      heading={
        <Heading style={{ marginBottom: underHeading }}>
          <Text centered weight="bold">
            {t('zentaland.filters.title')}
          </Text>
          <Chevron style={isOpened ? undefined : UPSIDE_DOWN}>
            <Icon name="dropdownDown16" size={20} color={colors.primary.main} />
          </Chevron>
        </Heading>
      }
    >
      <Box
        padding="xs"
        style={{ paddingBottom: spaces.xs + bottomInset }}
        // One more point for the divider under the heading.
        onLayout={({ nativeEvent }) => setContentHeight(Math.ceil(nativeEvent.layout.height) + 1)}
      >
        <BudgetRow wrapped>
          <Text weight="bold">{t('zentaland.filters.budget')}</Text>
          <Text weight="medium">{budgetText}</Text>
        </BudgetRow>
        <Slider
          label={t('zentaland.filters.budget')}
          value={budget}
          valueText={budgetText}
          // Rounded up, or the end of the slider could leave out the most expensive destination.
          max={Math.ceil(absoluteMaxPrice)}
          onChange={setBudget}
        />
        <Dividers.Horizontal marginTop="xxs" marginBottom="xs" />

        <Text weight="bold">{t('zentaland.filters.type')}</Text>
        {FLAGS.map(([flag, text]) => (
          <Box key={flag} marginTop="xs">
            <InputCheckbox
              label={t(`zentaland.filters.${text}`)}
              checked={filters[flag]}
              onCheck={checked => onFiltersChange({ [flag]: checked })}
            />
          </Box>
        ))}

        <Box marginTop="xs">
          <Text size="s" color={colors.grey.darker}>
            {t('zentaland.infoPrice')}
          </Text>
        </Box>
      </Box>
    </Sheet>
  );
}

const UPSIDE_DOWN = { transform: [{ rotate: '180deg' }] };

const Sheet = shadowed(styled(DraggableBottomSheet)`
  border-top-left-radius: 24px;
  border-top-right-radius: 24px;
  background-color: ${activeTheme.colors.common.white};
`);

const Heading = styled.View`
  height: ${HEADING_HEIGHT}px;
  justify-content: center;
`;

const Chevron = styled.View`
  position: absolute;
  right: ${activeTheme.spaces.s}px;
`;

const BudgetRow = styled(Row)`
  justify-content: space-between;
`;
