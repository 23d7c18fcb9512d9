import { type APITypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { useRequest } from '#app/components/requests/useRequest';
import type { OptionsFormValues } from '#app/components/options/optionsForm';
import { pathRulesOf } from './addedOptions';
import { useSendOptions } from './useSendOptions';

const { actions, selectors } = Store.AfterSale;

/**
 * The two ways to continue from the form. Outbound choices wait in the store while the inbound's
 * are made.
 */
export function useAddOptions(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const request = useRequest();
  const { goTo, goOnAlong } = usePathNavigation();
  const send = useSendOptions();
  const waiting = {
    options: useSelector(selectors.selectedOptionsSelector).outbound,
    isUpgrade: useSelector(selectors.upgradeIsSelectedSelector).outbound,
    isChangeSeat: useSelector(selectors.changeSeatIsSelectedSelector).outbound,
  };

  const keepWaiting = ({ options, isUpgrade = false, isChangeSeat = false }: OptionsFormValues) =>
    dispatch(
      actions.setSelectedOptions({
        direction: 'outbound',
        selectedOptions: options,
        upgradeIsSelected: isUpgrade,
        changeSeatIsSelected: isChangeSeat,
      }),
    );

  const sendFor = (way: APITypes.Direction, { options, isUpgrade = false }: OptionsFormValues) =>
    send({ direction: way, options, upgradeOptionSelected: isUpgrade });

  async function submit(values: OptionsFormValues) {
    const { data: path } = await request(done =>
      actions.applyTicketPath(pathRulesOf(direction, values, waiting), done),
    );
    if (!path) return;

    if (direction === 'inbound' && (waiting.options.length > 0 || waiting.isUpgrade)) {
      if (!(await sendFor('outbound', waiting))) return;
      // They are additions: a retry after a failure below must not send them again.
      keepWaiting({ options: [], isChangeSeat: waiting.isChangeSeat });
    }

    if (await sendFor(direction, values))
      goOnAlong(path, `options-${direction}`, { isExchangeTunnel: false });
  }

  const openInboundOptions = (values: OptionsFormValues) =>
    dispatch(
      actions.applyTicketPath({ requiresInboundModification: true }, () => {
        keepWaiting(values);
        goTo('options-inbound');
      }),
    );

  return { submit, openInboundOptions };
}
