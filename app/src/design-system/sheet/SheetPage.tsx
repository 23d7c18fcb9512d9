import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { useTheme } from '#app/design-system/styling';

type Props = { sheet: ReactNode; style?: StyleProp<ViewStyle>; children: ReactNode };

const CoverContext = createContext<(isCovered: boolean) => void>(() => {});

/** Fills the screen, with a sheet at its foot. Screen readers skip what the open sheet covers. */
export function SheetPage({ sheet, style, children }: Props) {
  const { grey } = useTheme().colors;
  const [isCovered, setCovered] = useState(false);

  return (
    <View style={[styles.whole, { backgroundColor: grey.background }, style]}>
      <View {...outOfReach(isCovered)} style={styles.whole}>
        {children}
      </View>
      <CoverContext value={setCovered}>{sheet}</CoverContext>
    </View>
  );
}

/** For the sheet of a `SheetPage`. */
export function useCover(isOpened: boolean) {
  const setCovered = use(CoverContext);

  useEffect(() => {
    setCovered(isOpened);
    return () => setCovered(false);
  }, [setCovered, isOpened]);
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
