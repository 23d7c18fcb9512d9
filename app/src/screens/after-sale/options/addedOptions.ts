import type { AfterSaleTypes, APITypes } from '@zenta/core';
import {
  isFlexOption,
  type OfferedOption,
  type OptionsFormValues,
} from '#app/components/options/optionsForm';

/** What can still be added. `minQuantity` is what the journey holds already. */
export const addableOptions = (offer: readonly OfferedOption[]) =>
  offer
    .filter(option => !isFlexOption(option))
    .map(option => ({
      ...option,
      maxQuantity: option.maxQuantity - option.minQuantity,
      minQuantity: 0,
    }));

/** The steps that a form's choices need, including those pending from the outbound form. */
export function pathRulesOf(
  direction: APITypes.Direction,
  { isUpgrade = false, isChangeSeat = false }: OptionsFormValues,
  waiting: Omit<OptionsFormValues, 'options'>,
): AfterSaleTypes.TicketPathRules {
  const isOutbound = direction === 'outbound';
  const requiresOutboundSeatsChange = (isOutbound && isChangeSeat) || !!waiting.isChangeSeat;
  const requiresInboundSeatsChange = !isOutbound && isChangeSeat;

  return {
    requiresOutboundModification: isOutbound,
    requiresInboundModification: !isOutbound,
    requiresOutboundUpgradePackage: (isOutbound && isUpgrade) || !!waiting.isUpgrade,
    requiresInboundUpgradePackage: !isOutbound && isUpgrade,
    requiresOutboundSeatsChange,
    requiresInboundSeatsChange,
    requiresSeatsChange: requiresOutboundSeatsChange && requiresInboundSeatsChange,
  };
}
