import { settings, Store } from '@zenta/core';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useModalNavigation } from '#app/design-system/navigation';
import { useAfterPayment } from '#app/navigation/afterPayment';
import { platform } from '#app/phone/platform';

const { actions, selectors } = Store.CheckVersion;

// Once for each start: the tabs are mounted again whenever a funnel is left by a reset.
const checked = new WeakSet<object>();

export function useVersionCheck() {
  const store = useStore();
  const navigation = useModalNavigation();
  const status = useSelector(selectors.statusSelector);
  const isForced = useSelector(selectors.needsUpdateSelector);
  const isOffered = useSelector(selectors.canUpdateWithoutForcingSelector);
  const lastStatus = useRef(status);
  const afterPayment = useAfterPayment();

  useEffect(() => {
    if (checked.has(store)) return;
    checked.add(store);
    store.dispatch(
      actions.fetchVersion(platform === 'web' ? 'unknown' : platform, settings.BUILD_VERSION),
    );
  }, [store]);

  const showUpdate = useEffectEvent(() => {
    // Resets all routes, since a link may have opened some above the tabs.
    if (isForced) navigation.reset({ routes: [{ name: 'UpdateScreen' }] });
    else if (isOffered) navigation.navigate('UpdateWithoutForcingModal');
  });

  useEffect(() => {
    const isNew = status === 'success' && lastStatus.current !== status;
    lastStatus.current = status;
    if (isNew) afterPayment(() => showUpdate());
  }, [status, afterPayment]);
}
