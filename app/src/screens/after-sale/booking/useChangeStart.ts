import { type AfterSaleTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import type { StepParams } from '#app/routes';

const { applyTicketPath } = Store.AfterSale.actions;

type Key = AfterSaleTypes.PathStepKey;
type Rules = AfterSaleTypes.TicketPathRules;

/**
 * Stores the path of a change and opens its first screen. A modal that calls it must not close
 * itself first: the booking's page would gain the focus, and reset the path.
 */
export function useChangeStart() {
  const dispatch = useDispatch();
  const { goTo, goOnAlong } = usePathNavigation();

  return {
    startAt: (key: Key, rules: Rules) => dispatch(applyTicketPath(rules, () => goTo(key))),

    startAfter: (key: Key, rules: Rules, params: StepParams) =>
      dispatch(
        applyTicketPath(rules, ({ data: path }) => {
          if (path) goOnAlong(path, key, params);
        }),
      ),
  };
}
