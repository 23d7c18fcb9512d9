import type { APITypes, CartDetailsTypes } from '@zenta/core';
import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { AfterSaleCancelLink } from '#app/components/after-sale/AfterSaleCancelLink';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { CartHandler } from '#app/components/cart/CartHandler';
import { FailureNotice } from '#app/components/failures/FailureNotice';
import { FeedbackList as PackageFeedbackList } from '#app/components/journey/FeedbackList';
import { ExchangeConditionsLink } from '#app/components/packages/ExchangeConditionsLink';
import { Button } from '#app/design-system/buttons/Button';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { Box, Dividers } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import { SheetPage } from '#app/design-system/sheet/SheetPage';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { FlexOptionCard } from './FlexOptionCard';
import { NewDesignOptionList, type UpgradeOption } from './NewDesignOptionList';
import { editPlaceOptionMeta, getOtherOptionMetas, upgradeOptionMeta } from './optionMetas';
import { isFlexOption, type OfferedOption, type OptionsForm } from './optionsForm';

type Props = {
  form: OptionsForm;
  direction: APITypes.Direction;
  options: readonly OfferedOption[];
  cartInfosByDirection: Partial<Record<APITypes.Direction, CartDetailsTypes.CartInfos>>;
  /** Shown in place of the sum of these carts. */
  totalOverride?: number;
  /** What it includes is listed above the options of a sale. */
  selectedPackage?: APITypes.Package;
  /** The offer is loading. */
  isLoading?: boolean;
  /** Set if the offer could not be loaded. */
  reloadOffer?(): void;
  isBookingLoading?: boolean;
  isAfterSale?: boolean;
  expiryTimestamp?: string | null;
  upgradeOption?: UpgradeOption | null;
  canChangeSeatOption?: boolean;
  isZentaSlow?: boolean;
  canAddInboundOptions?: boolean;
  openInboundOptions?(): void;
};

export function OptionsSelection(props: Props) {
  const { selectedPackage, isLoading, isAfterSale } = props;
  const { t } = useIntl();
  const scrollViewRef = useRef<NativeScrollView>(null);
  useWhiteNavigationBarColor();

  return (
    <SheetPage
      sheet={
        <CartHandler
          {...props.cartInfosByDirection}
          scrollViewRef={scrollViewRef}
          isLoading={isLoading}
          isAfterSale={isAfterSale}
          totalOverride={props.totalOverride}
          noLeftToPay={props.totalOverride !== undefined}
        />
      }
    >
      <AfterSaleCountdown marginTop="xs" expiryTimestamp={props.expiryTimestamp} />
      <ScrollView ref={scrollViewRef}>
        <Box padding="xs" paddingBottom="m">
          {selectedPackage && !isAfterSale ? (
            <>
              <PackageFeedbackList
                title={t('optionsSelection.feedback.include')}
                selectedPackage={selectedPackage}
              />
              <Dividers.Horizontal marginVertical="xs" />
            </>
          ) : null}
          {isLoading ? <LargeLoader /> : <Offer {...props} />}
        </Box>
      </ScrollView>
    </SheetPage>
  );
}

function Offer(props: Props) {
  const { form, direction, options, isAfterSale } = props;
  const { t } = useIntl();
  const theme = useTheme();
  const flex = isAfterSale ? undefined : options.find(({ id }) => id === 'flex');
  const leadsToInbound = isAfterSale && props.canAddInboundOptions && direction === 'outbound';
  const directionName = capitalizeFirstLetter(t(`common.direction.${direction}`));

  return (
    <>
      <SectionHeader title={`${t('optionsSelection.addLuggages')} ${directionName}`} />
      <Column>
        {props.reloadOffer ? (
          <FailureNotice text={t('common.notLoaded.options')} onRefresh={props.reloadOffer} />
        ) : null}
        {flex ? <FlexOptionCard option={flex} form={form} /> : null}
        <NewDesignOptionList
          form={form}
          options={options.filter(option => !isFlexOption(option))}
          metas={getOtherOptionMetas(t('optionsSelection.options'), theme)}
          upgradeOption={props.upgradeOption}
          upgradeOptionMeta={upgradeOptionMeta}
          editPlaceOptionMeta={editPlaceOptionMeta}
          canChangeSeatOption={props.canChangeSeatOption}
          isZentaSlow={props.isZentaSlow}
        />
        <Box marginVertical="xxs">
          <ExchangeConditionsLink />
        </Box>
        <Button
          big
          block
          label={t('common.cta.validateCart')}
          loading={props.isBookingLoading}
          onPress={form.submit}
        />
        {leadsToInbound ? (
          <Button
            big
            block
            outlined
            label={t('optionsSelection.addInboundOptions')}
            onPress={() => props.openInboundOptions?.()}
          />
        ) : null}
      </Column>
      {isAfterSale ? <AfterSaleCancelLink /> : null}
    </>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;
