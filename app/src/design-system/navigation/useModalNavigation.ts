import { CommonActions, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo, useState } from 'react';
import type { RootRoutes } from '#app/routes';
import type { Destination } from './nestedNavigation';

export function useModalNavigation() {
  const navigation = useNavigation<StackNavigationProp<RootRoutes>>();
  const [opened] = useState(() => new Set<string>());

  return useMemo(() => {
    const navigate = (...[name, params]: Destination<RootRoutes>) =>
      navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));

    /**
     * For a notice that is shown once while the caller is mounted. Its callbacks are not compared.
     */
    const navigateOnce = (...destination: Destination<RootRoutes>) => {
      const key = JSON.stringify(destination);
      if (opened.has(key)) return;
      opened.add(key);
      navigate(...destination);
    };

    return { ...navigation, navigate, navigateOnce };
  }, [navigation, opened]);
}
