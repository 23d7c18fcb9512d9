import type { SaleTypes } from '@zenta/core';
import type { PropsWithChildren } from 'react';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { Box, Dividers } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import type { JourneySearchFormProps } from './JourneySearchForm';
import { ModifySearchOverlay } from './ModifySearchOverlay';
import type { ModifyOverlay } from './useModifyOverlay';

type Props = PropsWithChildren<{
  overlay: ModifyOverlay;
  search?: JourneySearchFormProps['previousParams'];
  /** Names the stations from the destination back to the origin. */
  isWayBack?: boolean;
  isAfterSales?: boolean;
  isReturnFixed?: boolean;
  shouldShowSearchAnywhere?: boolean;
  onSubmit(search: SaleTypes.JourneySearchParams): void;
}>;

/** A page under the stations of its search. A press on them opens the search form. */
export function ModifiableSearch({
  overlay,
  search,
  isWayBack,
  onSubmit,
  children,
  ...mode
}: Props) {
  const { t } = useIntl();
  const from = { name: search?.origin?.name };
  const to = { name: search?.destination?.name };
  const places = isWayBack ? { origin: to, destination: from } : { origin: from, destination: to };

  return (
    <Page>
      <Page {...outOfReach(overlay.isOpen)}>
        {search ? (
          <Box padding="xs">
            <JourneyReminder
              {...places}
              icon="pen24"
              iconAccessibilityLabel={t('journeyResults.updateSearchAccessibility')}
              iconAccessibleRef={overlay.openerRef}
              onPress={overlay.open}
            />
          </Box>
        ) : null}
        <Dividers.Horizontal />
        <Page>{children}</Page>
      </Page>

      {overlay.isOpen ? (
        <ModifySearchOverlay
          {...places}
          previousParams={search}
          {...mode}
          onClose={overlay.close}
          onSubmit={changed => {
            onSubmit(changed);
            overlay.close();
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
