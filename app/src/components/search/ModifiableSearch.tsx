import type { SaleTypes } from '@zenta/core';
import type { PropsWithChildren } from 'react';
import { outOfReach } from '../../design-system/accessibility/keyboard';
import { Box } from '../../design-system/primitives/Box';
import { Dividers } from '../../design-system/primitives/Dividers';
import styled, { activeTheme } from '../../design-system/styling';
import { JourneyReminder } from '../../design-system/travel/JourneyReminder';
import { useIntl } from '../../intl';
import { ModifySearchOverlay } from './ModifySearchOverlay';
import { useModifyOverlay } from './useModifyOverlay';

type Props = PropsWithChildren<{
  search?: SaleTypes.JourneySearchParams;
  shouldShowSearchAnywhere: boolean;
  onSubmit(search: SaleTypes.JourneySearchParams): void;
}>;

/** A page of the sale under the stations of its search. A press on them opens the search form. */
export function ModifiableSearch({ search, shouldShowSearchAnywhere, onSubmit, children }: Props) {
  const { t } = useIntl();
  const modify = useModifyOverlay();
  const places = {
    origin: { name: search?.origin.name },
    destination: { name: search?.destination.name },
  };

  return (
    <Page>
      <Page {...outOfReach(modify.isOpen)}>
        {search ? (
          <Box padding="xs">
            <JourneyReminder
              {...places}
              icon="pen24"
              iconAccessibilityLabel={t('journeyResults.updateSearchAccessibility')}
              iconAccessibleRef={modify.openerRef}
              onPress={modify.open}
            />
          </Box>
        ) : null}
        <Dividers.Horizontal />
        {children}
      </Page>

      {modify.isOpen ? (
        <ModifySearchOverlay
          {...places}
          previousParams={search}
          isAfterSales={false}
          shouldShowSearchAnywhere={shouldShowSearchAnywhere}
          onClose={modify.close}
          onSubmit={changed => {
            onSubmit(changed);
            modify.close();
          }}
        />
      ) : null}
    </Page>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.common.white};
`;
