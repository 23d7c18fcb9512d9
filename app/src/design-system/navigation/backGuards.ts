import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent } from 'react';

export function useDisableGestureEffect(isDisabled = true) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();

  useFocusEffect(
    useCallback(() => {
      if (!isDisabled) return;

      const allowSwipe = (gestureEnabled: boolean) => {
        navigation.setOptions({ gestureEnabled });
        navigation.getParent()?.setOptions({ gestureEnabled });
      };

      navigation.setOptions({ headerLeft: () => null });
      allowSwipe(false);
      return () => allowSwipe(true);
    }, [navigation, isDisabled]),
  );
}

type RemovalEvent = { data: { action: { type: string } }; preventDefault(): void };

/** A listener for `beforeRemove` that refuses to go back, and lets a reset through. */
export const preventBackNavigation = (callback?: () => void) => (event: RemovalEvent) => {
  if (!['POP', 'GO_BACK'].includes(event.data.action.type)) return;
  event.preventDefault();
  callback?.();
};

/** Every way of going back runs `exit`, and leaves the screen where it is. */
export function useInsteadOfBack(exit: () => void) {
  const navigation = useNavigation();
  const onBack = useEffectEvent(exit);

  useEffect(() => {
    const guard = preventBackNavigation(() => onBack());
    return navigation.addListener('beforeRemove', guard);
  }, [navigation]);
}

/** Refuses every way of going back while a request runs whose outcome the screen must show. */
export function useStayWhile(isBusy?: boolean) {
  const navigation = useNavigation();

  useEffect(() => {
    if (isBusy) return navigation.addListener('beforeRemove', preventBackNavigation());
  }, [navigation, isBusy]);
}
