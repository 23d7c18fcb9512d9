import { useNavigation } from '@react-navigation/native';
import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react';

/** When a tab of the bottom bar was last pressed, in milliseconds. */
export const TabContext = createContext(0);

/** A new `callback` counts as a press, so keep its identity. */
export function useTabPressedEvent(callback: () => void) {
  const pressedAt = useContext(TabContext);
  const navigation = useNavigation();
  const isFocused = useEffectEvent(() => navigation.isFocused());
  const isDrawn = useRef(false);

  useEffect(() => {
    if (isDrawn.current && isFocused()) callback();
    isDrawn.current = true;
  }, [pressedAt, callback]);
}
